import { getMallActivityAfterSalesCheckInfo } from '@/services/after-sale/afterSale'
import { dispatch, getState } from '@/store/store'

import { saveMallActivityAfterSaleInfo } from './afterSale'

jest.mock('@/services/after-sale/afterSale')

const check = jest.mocked(getMallActivityAfterSalesCheckInfo)
const save = (recordId: number, quantity = 1) =>
  dispatch(saveMallActivityAfterSaleInfo({ recordId, quantity, mallActivity: {} }))
const stored = () => getState().afterSale.mallActivityAfterSaleInfo

test('the check that was started last is stored, whichever comes last', async () => {
  let answerFirst = (_answer: never) => {}
  check.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)))
  check.mockResolvedValueOnce({ data: { totalRefundAmount: 20 } } as never)
  const first = save(1)
  await save(2)
  answerFirst({ data: { totalRefundAmount: 10 } } as never)
  await first
  expect(stored()).toMatchObject({ recordId: 2, afterSaleInfo: { totalRefundAmount: 20 } })
})

test('no ticket needs no check, and a failed check stores nothing', async () => {
  check.mockRejectedValue(new Error('offline'))
  await save(3, 0)
  await expect(save(4)).rejects.toThrow('offline')
  expect(stored()).toEqual({ recordId: 3, quantity: 0, mallActivity: {} })
})
