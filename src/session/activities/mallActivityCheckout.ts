import type { MallActivityCheckout } from '@/store/records/mallActivityCheckout'
import { MALL_ACTIVITY_CHECKOUT_SAVE } from '@/store/slices/mallActivity'
import type { Deferred } from '@/store/store'

export const saveMallActivityCheckout =
  (payload: MallActivityCheckout | null): Deferred<void> =>
  (dispatch) =>
    void dispatch({ type: MALL_ACTIVITY_CHECKOUT_SAVE, payload })

export const clearMallActivityCheckout = () => saveMallActivityCheckout(null)
