import type { Checkout, DeliveryChange } from '../records/checkout'
import type { VirtualProductCheckout } from '../records/virtualCheckout'
import { defineSlice, saves } from '../slice'

interface State {
  entity?: Checkout
  /** What the checkout was made from, kept to price it again. */
  params?: object
  /** The latest one. The page that orders it goes by its own, which another purchase cannot change. */
  virtualProductCheckouts?: VirtualProductCheckout
}

const initial: State = {}

export const CHECKOUT_SAVE = 'checkout/save'
export const DELIVERY_MODE_CHANGE = 'checkout/deliveryModeChange'
export const CHECKOUT_UPDATE_POINT = 'checkout/updatePoint'
export const SAVE_VIRTUAL_PRODUCT = 'checkout/saveVirtualProduct'
export const CHECKOUT_SAVE_PARAMS = 'checkout/saveParams'
export const CHECKOUT_CLEAR = 'checkout/clear'

function changeDelivery(state: State, { cartId, basketId, delivery, deliveryModes }: DeliveryChange): State {
  if (!state.entity) return state
  const carts = state.entity.carts.map((cart) => {
    if (cart.cartId !== cartId) return cart
    const baskets = cart.baskets.map((basket) =>
      basket.id === basketId ? { ...basket, ...delivery, deliveryModes } : basket,
    )
    return { ...cart, baskets }
  })
  return { ...state, entity: { ...state.entity, carts } }
}

/** The amounts of a checkout priced again for other points. Its carts come in the order of the stored ones. */
function updatePoint(state: State, priced: Checkout): State {
  if (!state.entity) return state
  const { payableAmount, pointDeductionInfo, userConsumedPoints } = priced
  const carts = state.entity.carts.map((cart, position) => {
    const twin = priced.carts[position]
    return twin?.cartId === cart.cartId ? { ...cart, payableAmount: twin.payableAmount } : cart
  })
  return {
    ...state,
    entity: { ...state.entity, payableAmount, pointDeductionInfo, userConsumedPoints, carts },
  }
}

export const checkout = defineSlice(initial, {
  [CHECKOUT_SAVE]: (state, entity: Checkout) => ({ ...state, entity: { ...entity } }),
  [DELIVERY_MODE_CHANGE]: changeDelivery,
  [CHECKOUT_UPDATE_POINT]: updatePoint,
  [SAVE_VIRTUAL_PRODUCT]: saves('virtualProductCheckouts'),
  [CHECKOUT_SAVE_PARAMS]: saves('params'),
  [CHECKOUT_CLEAR]: (state) => ({ ...state, entity: undefined }),
})
