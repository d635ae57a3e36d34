import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'

import { PageContext } from '@/platform/navigation/PageHost'
import type { PageInstance } from '@/platform/navigation/pageStack'
import { getFrontCartsMine, putCartsBasketsItemsQuantity } from '@/services/checkout/cart'
import { getGoodsItemTyps } from '@/services/goods/search'
import type { ShoppingCart } from '@/store/records/cart'
import { CART_SAVE } from '@/store/slices/carts'
import { MEMBER_SAVE } from '@/store/slices/member'
import { dispatch, store, useStore } from '@/store/store'

import { QuantityStepper } from './QuantityStepper'
import { getPlacedItems } from './selection'
import { useSettlement } from './useSettlement'

jest.mock('@/services/checkout/cart')
jest.mock('@/services/errorReporter')
jest.mock('@/services/goods/search')

const cartOf = (quantity: number) => ({
  selectedTotalQuantity: quantity,
  carts: [
    { cartId: 1, baskets: [{ id: 2, basketItems: [{ id: 3, quantity, goods: { id: 4, stock: 9 } }] }] },
  ],
})

function Cart() {
  const { onCommit } = useSettlement(true)
  const placed = getPlacedItems(useStore((state) => state.carts.entity))
  return (
    <>
      <QuantityStepper {...placed[0]!} />
      <Text onPress={() => onCommit()}>结算</Text>
    </>
  )
}

/** It tells the quantities and the settling that reach the server. */
function openCart() {
  dispatch({ type: MEMBER_SAVE, payload: { id: 1, userSession: '' } })
  dispatch({ type: CART_SAVE, payload: cartOf(1) as unknown as ShoppingCart })
  const told: unknown[] = []
  jest.mocked(putCartsBasketsItemsQuantity).mockImplementation(async ({ quantity }) => {
    told.push(quantity)
    return {} as never
  })
  jest.mocked(getGoodsItemTyps).mockImplementation(async () => {
    told.push('checkout')
    return { data: {} } as never
  })
  render(
    <Provider store={store}>
      <PageContext value={{ key: 'page' } as PageInstance}>
        <Cart />
      </PageContext>
    </Provider>,
  )
  return told
}

test('a quantity that still stands in its field is ordered, also on phones, where a tap takes no focus away', async () => {
  jest.mocked(getFrontCartsMine).mockResolvedValue({ data: cartOf(7) } as never)
  const told = openCart()
  const field = screen.getByLabelText('数量')
  fireEvent(field, 'focus')
  fireEvent.changeText(field, '7')
  await act(async () => fireEvent.press(screen.getByText('结算')))
  expect(told).toEqual([7, 'checkout'])
})

test('what could not be loaded after a change is loaded before settling, which goes by its totals', async () => {
  jest
    .mocked(getFrontCartsMine)
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ data: cartOf(0) } as never)
  const told = openCart()
  await act(async () => fireEvent.press(screen.getByLabelText('增加')))
  await act(async () => fireEvent.press(screen.getByText('结算')))
  expect(told).toEqual([2])
})
