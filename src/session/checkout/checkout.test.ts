import { putCheckout } from '@/services/checkout/checkout'
import { CHECKOUT_CLEAR, CHECKOUT_SAVE } from '@/store/slices/checkout'
import { dispatch, getState } from '@/store/store'

import { updateConsignees } from './checkout'

jest.mock('@/services/checkout/checkout')

const checkout = { carts: [], payModes: [], coupons: [{ id: 3 }], payableAmount: 30 }

test('an open checkout is priced again for the address, and one that was left stays closed', async () => {
  jest.mocked(putCheckout).mockResolvedValue({ data: { ...checkout, payableAmount: 36 } } as never)
  dispatch({ type: CHECKOUT_SAVE, payload: checkout })
  await dispatch(updateConsignees(7))
  expect(putCheckout).toHaveBeenCalledWith(expect.objectContaining({ coupons: [] }), { consigneeId: 7 })
  expect(getState().checkout.entity?.payableAmount).toBe(36)

  const pricing = dispatch(updateConsignees(7))
  dispatch({ type: CHECKOUT_CLEAR })
  await pricing
  expect(getState().checkout.entity).toBeUndefined()
})
