import { dispatch, getState } from '../store'
import {
  CHECKOUT_CLEAR,
  CHECKOUT_SAVE,
  CHECKOUT_SAVE_PARAMS,
  CHECKOUT_UPDATE_POINT,
  DELIVERY_MODE_CHANGE,
} from './checkout'

const cart = (cartId: string, payableAmount: number) => ({
  cartId,
  payableAmount,
  subsite: { id: 1 },
  baskets: [{ id: '1', deliveryModes: [], remark: '' }],
})
const checkout = { payableAmount: 30, payModes: [], carts: [cart('a', 10), cart('b', 20)] }

beforeEach(() => dispatch({ type: CHECKOUT_SAVE, payload: checkout }))

test('a new price for points reaches the carts that stand where they stood', () => {
  dispatch({
    type: CHECKOUT_UPDATE_POINT,
    payload: {
      payableAmount: 25,
      payModes: [],
      pointDeductionInfo: { totalMaxUsePoint: 5 },
      carts: [cart('a', 5), cart('c', 1)],
    },
  })
  const { payableAmount, pointDeductionInfo, carts } = getState().checkout.entity!
  expect({ payableAmount, pointDeductionInfo }).toEqual({
    payableAmount: 25,
    pointDeductionInfo: { totalMaxUsePoint: 5 },
  })
  expect(carts.map((entry) => entry.payableAmount)).toEqual([5, 20])
})

test('a delivery choice is laid over its basket alone', () => {
  const deliveryModes = [{ id: 1002, selected: true }]
  const delivery = { deliveryDate: '2024-05-01' }
  dispatch({ type: DELIVERY_MODE_CHANGE, payload: { cartId: 'b', basketId: '1', delivery, deliveryModes } })
  const [first, second] = getState().checkout.entity!.carts
  expect(first!.baskets).toBe(checkout.carts[0]!.baskets)
  expect(second!.baskets).toEqual([{ id: '1', remark: '', deliveryDate: '2024-05-01', deliveryModes }])
})

test('a checkout that is left keeps what it was made from', () => {
  dispatch({ type: CHECKOUT_SAVE_PARAMS, payload: { goodsId: 7 } })
  dispatch({ type: CHECKOUT_CLEAR })
  expect(getState().checkout).toEqual({ params: { goodsId: 7 } })
})
