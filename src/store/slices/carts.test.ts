import type { CartItem } from '../records/cart'
import { dispatch, getState } from '../store'
import {
  CART_IS_SPECIFICATION_OPENED,
  CART_REMOVE_ITEM,
  CART_SAVE,
  CART_SPECIFICATION,
  CART_TOGGLE_ALL_SELECTED,
  CART_TOGGLE_BASKET_SELECTED,
  CART_TOGGLE_CART_SELECTED,
  CART_TOGGLE_ITEM_SELECTED,
  CART_UPDATE_ITEM_QUANTITY,
} from './carts'

const item = (id: number) => ({ id, quantity: 1, isSelected: false }) as CartItem

/** Two carts: one with the baskets 1 and 2, one with a basket that is called 1 as well. */
const shoppingCart = {
  carts: [
    {
      cartId: 'a',
      baskets: [
        { id: 1, basketItems: [item(1), item(2)] },
        { id: 2, basketItems: [item(3)] },
      ],
    },
    { cartId: 'b', baskets: [{ id: 1, basketItems: [item(1)] }] },
  ],
}

const items = () =>
  getState().carts.entity!.carts.flatMap(({ cartId, baskets }) =>
    baskets.flatMap(({ id, basketItems }) =>
      basketItems.map((entry) => ({ ...entry, id: `${cartId}${id}${entry.id}` })),
    ),
  )
const selected = () =>
  items()
    .filter(({ isSelected }) => isSelected)
    .map(({ id }) => id)

beforeEach(() => dispatch({ type: CART_SAVE, payload: shoppingCart }))

test('a selection reaches what it names and nothing else, and leaves the record that was given alone', () => {
  dispatch({
    type: CART_TOGGLE_ITEM_SELECTED,
    payload: { cartId: 'a', basketId: 1, itemId: 2, selected: true },
  })
  expect(selected()).toEqual(['a12'])
  dispatch({ type: CART_TOGGLE_BASKET_SELECTED, payload: { cartId: 'a', basketId: 1, selected: true } })
  expect(selected()).toEqual(['a11', 'a12'])
  dispatch({ type: CART_TOGGLE_CART_SELECTED, payload: { cartId: 'a', selected: true } })
  expect(selected()).toEqual(['a11', 'a12', 'a23'])
  dispatch({ type: CART_TOGGLE_ALL_SELECTED, payload: { selected: true } })
  expect(selected()).toEqual(['a11', 'a12', 'a23', 'b11'])
  expect(shoppingCart.carts[0]!.baskets[0]!.basketItems[0]!.isSelected).toBe(false)
})

test('a quantity changes for one item, and for none when nobody has that id', () => {
  const update = (itemId: number) =>
    dispatch({ type: CART_UPDATE_ITEM_QUANTITY, payload: { cartId: 'a', basketId: 2, itemId, quantity: 5 } })
  update(1)
  expect(items().map(({ quantity }) => quantity)).toEqual([1, 1, 1, 1])
  update(3)
  expect(items().map(({ quantity }) => quantity)).toEqual([1, 1, 5, 1])
})

test('the last item takes its basket and its cart along', () => {
  const remove = (cartId: string, basketId: number, itemId: number) =>
    dispatch({ type: CART_REMOVE_ITEM, payload: { cartId, basketId, itemId } })
  remove('a', 2, 3)
  expect(getState().carts.entity!.carts[0]!.baskets.map(({ id }) => id)).toEqual([1])
  remove('b', 1, 1)
  expect(getState().carts.entity!.carts.map(({ cartId }) => cartId)).toEqual(['a'])
})

test('the specification is forgotten when its selector closes', () => {
  dispatch({ type: CART_SPECIFICATION, payload: { currentItem: item(7) } })
  dispatch({ type: CART_IS_SPECIFICATION_OPENED })
  expect(getState().carts).toMatchObject({
    isSpecificationOpened: true,
    specification: { currentItem: item(7) },
  })
  dispatch({ type: CART_IS_SPECIFICATION_OPENED })
  expect(getState().carts).toMatchObject({ isSpecificationOpened: false, specification: undefined })
})

test.each([
  [CART_UPDATE_ITEM_QUANTITY, { cartId: 'a', basketId: 1, quantity: 5 }],
  [CART_TOGGLE_ITEM_SELECTED, { cartId: 'a', basketId: 1, selected: true }],
  [CART_TOGGLE_BASKET_SELECTED, { cartId: 'a', selected: true }],
  [CART_TOGGLE_CART_SELECTED, { selected: true }],
  [CART_REMOVE_ITEM, { cartId: 'a', basketId: 1 }],
])('%s with an id missing changes nothing', (type, payload) => {
  dispatch({ type, payload } as never)
  expect(getState().carts.entity).toEqual(shoppingCart)
})

test('baskets without items survive a selection, and go with the next item that leaves their cart', () => {
  const baskets = [{ id: 1, basketItems: [item(1), item(2)] }, { id: 2, basketItems: null }, { id: 3 }]
  dispatch({ type: CART_SAVE, payload: { carts: [{ cartId: 'a', baskets }] } } as never)
  dispatch({ type: CART_TOGGLE_ALL_SELECTED, payload: { selected: true } })
  dispatch({ type: CART_REMOVE_ITEM, payload: { cartId: 'a', basketId: 1, itemId: 1 } })
  expect(getState().carts.entity!.carts[0]!.baskets).toEqual([
    { id: 1, basketItems: [{ ...item(2), isSelected: true }] },
  ])
})
