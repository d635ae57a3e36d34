import type { VirtualProductCheckout } from '../records/creditShop'
import { defineSlice, saves } from '../slice'

interface State {
  creditShopCheckout: VirtualProductCheckout | null
}

const initial: State = { creditShopCheckout: null }

export const CREDIT_SAVE = 'credit/save'

/** The points shop. */
export const creditShop = defineSlice(initial, { [CREDIT_SAVE]: saves('creditShopCheckout') })
