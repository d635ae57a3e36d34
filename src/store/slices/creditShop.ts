import type { VirtualProductCheckout } from '../records/creditShop'
import { createSlice, saves } from '../slice'

interface State {
  creditShopCheckout: VirtualProductCheckout | null
}

const initial: State = { creditShopCheckout: null }

export const CREDIT_SAVE = 'credit/save'

/** The points shop. */
export const creditShop = createSlice(initial, { [CREDIT_SAVE]: saves('creditShopCheckout') })
