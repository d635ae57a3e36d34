import { noteDoubt } from '@/features/payment/charged'
import { type CarparkOrderDetail, getFrontCarparkOrder } from '@/services/parking/carpark'
import { MEMBER_SAVE, type Member } from '@/store/slices/member'
import { dispatch } from '@/store/store'

import { findPaidOrder, noteOrder } from './carPayments'

jest.mock('@/services/errorReporter')
jest.mock('@/services/parking/carpark')
jest.useFakeTimers()

const look = jest.mocked(getFrontCarparkOrder)
const answer = (payTime: string) => ({ data: { payTime } as CarparkOrderDetail }) as never
const order = (orderId: string) => ({
  orderId,
  toPayParam: { orderNo: orderId, businessType: 'CARPARK_ORDER' },
})

test('an earlier order that was told as failed and paid later counts for its member, also where an answer is lost', async () => {
  noteOrder('浙A1', order('1'))
  noteOrder('浙A1', order('2'))
  look.mockRejectedValueOnce(new Error('Network Error'))
  look.mockImplementation(async (id) => answer(id === '1' ? '2026-05-01 10:00:00' : '-'))
  expect(await findPaidOrder('浙A1')).toMatchObject({ orderId: '1' })
  expect(await findPaidOrder('浙A2')).toBeUndefined()

  look.mockClear()
  dispatch({ type: MEMBER_SAVE, payload: { id: 2 } as Member })
  expect(await findPaidOrder('浙A1')).toBeUndefined()
  expect(look).not.toHaveBeenCalled()
})

test('who comes back without a result can pay again some seconds later, also where no answer comes', async () => {
  look.mockRejectedValue(new Error('Network Error'))
  noteOrder('浙A3', order('3'))
  noteDoubt(order('3'))
  const onEnd = jest.fn()
  void findPaidOrder('浙A3').then(onEnd)
  await jest.advanceTimersByTimeAsync(9000)
  expect(onEnd).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(3000)
  expect(onEnd).toHaveBeenCalledWith(undefined)
})
