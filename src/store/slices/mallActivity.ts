import type { MallActivityCheckout } from '../records/mallActivityCheckout'
import { defineSlice, saves } from '../slice'

interface State {
  checkout: MallActivityCheckout | null
}

const initial: State = { checkout: null }

export const MALL_ACTIVITY_CHECKOUT_SAVE = 'mall-activity/checkout-save'

export const mallActivity = defineSlice(initial, { [MALL_ACTIVITY_CHECKOUT_SAVE]: saves('checkout') })
