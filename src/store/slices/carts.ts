import type { Cart, CartBasket, CartItem, CartReward, CartSpecification, ShoppingCart } from '../records/cart'
import { defineSlice, saves } from '../slice'

type Id = number | string

interface State {
  count: number
  edit: boolean
  stepperDisabled: boolean
  isSpecificationOpened: boolean
  entity?: ShoppingCart
  loading?: boolean
  /** What can be chosen of the goods whose specification is being changed. */
  specification?: CartSpecification
  /** The promotion whose gifts are being chosen. */
  reward?: CartReward
}

interface CartTarget {
  cartId: Id
}
interface BasketTarget extends CartTarget {
  basketId: Id
}
interface ItemTarget extends BasketTarget {
  itemId: Id
}
interface Selection {
  selected: boolean
}

const initial: State = { count: 0, edit: false, stepperDisabled: false, isSpecificationOpened: false }

export const CART_SAVE = 'cart/save'
export const CART_SAVE_COUNT = 'cart/save_count'
export const CART_UPDATE_ITEM_QUANTITY = 'cart/update_item_quantity'
export const CART_TOGGLE_ITEM_SELECTED = 'cart/toggle_item_selected'
export const CART_TOGGLE_BASKET_SELECTED = 'cart/toggle_basket_selected'
export const CART_TOGGLE_CART_SELECTED = 'cart/toggle_cart_selected'
export const CART_TOGGLE_ALL_SELECTED = 'cart/toggle_all_selected'
export const CART_REMOVE_ITEM = 'cart/remove_item'
export const CART_EMPTY = 'cart/empty'
export const STEPPER_DISABLED = 'cart/stepper_disabled'
export const CART_LOADING = 'cart/loading'
export const CART_IS_SPECIFICATION_OPENED = 'cart/is_specification_opened'
export const CART_SPECIFICATION = 'cart/specification'
export const CART_REWARD = 'cart/reward'

/** A place in the shopping cart. Below a level that was not found there is nothing. */
interface Place {
  cart?: Cart
  basket?: CartBasket
  item?: CartItem
}

function findTarget({ entity }: State, { cartId, basketId, itemId }: Partial<ItemTarget>): Place {
  const cart = entity?.carts?.find((candidate) => candidate.cartId === cartId)
  const basket = cart?.baskets?.find(({ id }) => id === basketId)
  const item = basket?.basketItems?.find(({ id }) => id === itemId)
  return { cart, basket, item }
}

type ItemChange = (item: CartItem) => CartItem

function changeItems(state: State, isReached: (place: Place) => boolean, change: ItemChange): State {
  if (!state.entity?.carts) return state
  const carts = state.entity.carts.map((cart) => ({
    ...cart,
    baskets: cart.baskets?.map((basket) => ({
      ...basket,
      basketItems: basket.basketItems?.map((item) =>
        isReached({ cart, basket, item }) ? change(item) : item,
      ),
    })),
  }))
  return { ...state, entity: { ...state.entity, carts } }
}

/** Changes every item of the one cart, basket or item that the target names; none when it names none. */
function changeTarget(state: State, level: keyof Place, target: Partial<ItemTarget>, change: ItemChange) {
  const found = findTarget(state, target)[level]
  return found ? changeItems(state, (place) => place[level] === found, change) : state
}

const selection =
  ({ selected }: Selection): ItemChange =>
  (item) => ({ ...item, isSelected: selected })

/** The empty baskets of the item's cart go with it, and so does every cart without baskets. */
function removeItem(state: State, target: ItemTarget): State {
  const { cart, basket, item } = findTarget(state, target)
  if (!state.entity || !cart || !basket || !item) return state
  const basketItems = basket.basketItems.filter(({ id }) => id !== item.id)
  const baskets = cart.baskets
    .map((other) => (other === basket ? { ...basket, basketItems } : other))
    .filter((other) => other.basketItems?.length)
  const carts = state.entity.carts
    .map((other) => (other === cart ? { ...cart, baskets } : other))
    .filter((other) => other.baskets?.length)
  return { ...state, entity: { ...state.entity, carts } }
}

export const carts = defineSlice(initial, {
  [CART_SAVE]: saves('entity'),
  [CART_SAVE_COUNT]: saves('count'),
  [CART_UPDATE_ITEM_QUANTITY]: (state, { quantity, ...target }: ItemTarget & { quantity: number }) =>
    changeTarget(state, 'item', target, (item) => ({ ...item, quantity })),
  [CART_TOGGLE_ITEM_SELECTED]: (state, payload: ItemTarget & Selection) =>
    changeTarget(state, 'item', payload, selection(payload)),
  [CART_TOGGLE_BASKET_SELECTED]: (state, payload: BasketTarget & Selection) =>
    changeTarget(state, 'basket', payload, selection(payload)),
  [CART_TOGGLE_CART_SELECTED]: (state, payload: CartTarget & Selection) =>
    changeTarget(state, 'cart', payload, selection(payload)),
  [CART_TOGGLE_ALL_SELECTED]: (state, payload: Selection) =>
    changeItems(state, () => true, selection(payload)),
  [CART_REMOVE_ITEM]: removeItem,
  [CART_EMPTY]: (state) => ({ ...state, entity: { carts: [] } }),
  [STEPPER_DISABLED]: saves('stepperDisabled'),
  [CART_LOADING]: saves('loading'),
  [CART_IS_SPECIFICATION_OPENED]: (state) => ({
    ...state,
    isSpecificationOpened: !state.isSpecificationOpened,
    specification: state.isSpecificationOpened ? undefined : state.specification,
  }),
  [CART_SPECIFICATION]: saves('specification'),
  [CART_REWARD]: saves('reward'),
})
