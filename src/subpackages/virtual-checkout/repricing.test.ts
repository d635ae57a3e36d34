import { saveVirtualProductCheckouts } from '@/session/checkout/checkout'
import type { VirtualProductCheckout } from '@/store/records/virtualCheckout'
import { dispatch } from '@/store/store'

import type { Purchase } from './purchase'
import { changeQuantity, getCheckout } from './repricing'

jest.mock('@/services/errorReporter')

const priced = (quantity: number): VirtualProductCheckout => ({
  product: { id: 1, quantity },
  totalAmount: quantity * 10,
  payableAmount: quantity * 10,
})

/** Asks for a quantity; the test says how and when the server answers. */
function ask(quantity: number) {
  let answer!: (isPriced: boolean) => void
  const price = () =>
    new Promise((resolve, reject) => {
      answer = (isPriced) => (isPriced ? resolve({ data: priced(quantity) }) : reject(new Error('offline')))
    })
  const done = changeQuantity(quantity, price as Purchase['price'])
  return (isPriced: boolean) => {
    answer(isPriced)
    return done
  }
}

beforeEach(() => void dispatch(saveVirtualProductCheckouts(priced(1))))

test.each([
  ['both are priced', true, true, 3],
  ['the second fails', true, false, 2],
  ['both fail', false, false, 1],
])('of two changes under way, the last priced one stays when %s', async (_, first, second, quantity) => {
  const [two, three] = [ask(2), ask(3)]
  await two(first)
  expect(getCheckout()?.product.quantity).toBe(3)
  await three(second)
  expect(getCheckout()).toEqual(priced(quantity))
})

test('a late answer replaces neither a later one nor the next purchase', async () => {
  const [two, three] = [ask(2), ask(3)]
  await three(true)
  await two(true)
  expect(getCheckout()).toEqual(priced(3))

  const four = ask(4)
  dispatch(saveVirtualProductCheckouts(priced(9)))
  await four(true)
  expect(getCheckout()).toEqual(priced(9))
})
