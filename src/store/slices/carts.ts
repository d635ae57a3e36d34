import { createSlice, saves } from '../slice'

type Id = number | string

export interface CartItem {
  id: Id
  quantity: number
  isSelected: boolean
}

/** What is in the cart of one merchant. */
export interface CartBasket {
  id: Id
  basketItems: CartItem[]
}

export interface Cart {
  cartId: Id
  baskets: CartBasket[]
}

/** Everything that the member has put in the cart. */
export interface ShoppingCart {
  carts: Cart[]
}

export type CartSpecification = Record<string, unknown>
export type CartReward = Record<string, unknown>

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

/** Changes the items that the target names: without an item all of the basket's, without a basket all of the cart's. */
function changeItems(state: State, target: Partial<ItemTarget>, change: (item: CartItem) => CartItem): State {
  if (!state.entity) return state
  const named = (id: Id, wanted: Id | undefined) => wanted === undefined || id === wanted
  const carts = state.entity.carts.map((cart) =>
    named(cart.cartId, target.cartId)
      ? {
          ...cart,
          baskets: cart.baskets.map((basket) =>
            named(basket.id, target.basketId)
              ? {
                  ...basket,
                  basketItems: basket.basketItems.map((item) =>
                    named(item.id, target.itemId) ? change(item) : item,
                  ),
                }
              : basket,
          ),
        }
      : cart,
  )
  return { ...state, entity: { ...state.entity, carts } }
}

const select = (state: State, { selected, ...target }: Partial<ItemTarget> & Selection) =>
  changeItems(state, target, (item) => ({ ...item, isSelected: selected }))

/** A basket or cart that the item leaves empty goes with it. */
function removeItem(state: State, { cartId, basketId, itemId }: ItemTarget): State {
  if (!state.entity) return state
  const carts = state.entity.carts.flatMap((cart) => {
    if (cart.cartId !== cartId) return cart
    const baskets = cart.baskets.flatMap((basket) => {
      if (basket.id !== basketId) return basket
      const basketItems = basket.basketItems.filter((item) => item.id !== itemId)
      return basketItems.length ? { ...basket, basketItems } : []
    })
    return baskets.length ? { ...cart, baskets } : []
  })
  return { ...state, entity: { ...state.entity, carts } }
}

export const carts = createSlice(initial, {
  [CART_SAVE]: saves('entity'),
  [CART_SAVE_COUNT]: saves('count'),
  [CART_UPDATE_ITEM_QUANTITY]: (state, { quantity, ...target }: ItemTarget & { quantity: number }) =>
    changeItems(state, target, (item) => ({ ...item, quantity })),
  [CART_TOGGLE_ITEM_SELECTED]: (state, payload: ItemTarget & Selection) => select(state, payload),
  [CART_TOGGLE_BASKET_SELECTED]: (state, payload: BasketTarget & Selection) => select(state, payload),
  [CART_TOGGLE_CART_SELECTED]: (state, payload: CartTarget & Selection) => select(state, payload),
  [CART_TOGGLE_ALL_SELECTED]: (state, payload: Selection) => select(state, payload),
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
