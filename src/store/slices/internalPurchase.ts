import type { Checkout } from '../records/checkout'
import { defineSlice, saves } from '../slice'

interface State {
  cartCount: number
  checkout?: Checkout
}

const initial: State = { cartCount: 0 }

export const INTERNAL_PURCASE_CART_COUNT = 'internal-purchase/cart-count'
export const INTERNAL_PURCHASE_CHECKOUT_SAVE = 'internal-purchase/checkout-save'

export const internalPurchase = defineSlice(initial, {
  [INTERNAL_PURCASE_CART_COUNT]: saves('cartCount'),
  // A copy of its own: what the pages do with the record they gave never reaches the store.
  [INTERNAL_PURCHASE_CHECKOUT_SAVE]: (state, checkout: Checkout | undefined) => ({
    ...state,
    checkout: structuredClone(checkout),
  }),
})
