import { MiniprogramCodeStatisticsType } from '@/common/enums/message'
import { MEMBER_SAVE } from '@/store/slices/member'
import { $Storage, StorageKey } from '@/store/storage'
import { dispatch } from '@/store/store'

import { backEndAnswers } from '../testing/backEnd'
import { tryStatisticsMiniprogramCode } from './codeStatistics'

const type = MiniprogramCodeStatisticsType.Order

test('without a code nobody counts anything', async () => {
  const calls = backEndAnswers()
  await tryStatisticsMiniprogramCode({ type, orderId: 9 })
  expect(calls).toEqual([])
})

test('an order is counted for both codes, and the record of the caller stays as it was', async () => {
  dispatch({ type: MEMBER_SAVE, payload: { id: 3, userSession: '' } })
  await $Storage.set(StorageKey.MiniprogramCodeId, 12)
  await $Storage.set(StorageKey.MiniprogramCodeCId, 40)
  await $Storage.set(StorageKey.QrCode, 'hall/2')
  const calls = backEndAnswers()
  const order = { type, orderId: 9 }
  await tryStatisticsMiniprogramCode(order)
  await new Promise(setImmediate)
  const counted = { type, order_id: 9, order_type: 'ORDINARY', id: 12, merchant_id: 40 }
  expect(calls).toMatchObject([
    { line: 'PUT /WEB-API/front/mini_program_codes/12/statistics', body: counted },
    { line: 'PUT /WEB-API/front/qrcode/hall%2F2/record', body: { ...counted, member_id: 3 } },
  ])
  expect(order).toEqual({ type, orderId: 9 })
})
