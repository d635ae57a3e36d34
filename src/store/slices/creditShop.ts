import { createSlice, saves } from '../slice'

interface State {
  creditShopCheckout: object | null
}

const initial: State = { creditShopCheckout: null }

export const CREDIT_SAVE = 'credit/save'

/** The points shop. */
export const creditShop = createSlice(initial, { [CREDIT_SAVE]: saves('creditShopCheckout') })
