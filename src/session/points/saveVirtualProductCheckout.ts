import type { VirtualProductCheckout } from '@/store/records/creditShop'
import { CREDIT_SAVE } from '@/store/slices/creditShop'
import type { Deferred } from '@/store/store'

/** Hands a priced checkout from an offer's page to the checkout page, which empties the place again. */
export const saveVirtualProductCheckout =
  (payload: VirtualProductCheckout | null): Deferred<void> =>
  (dispatch) =>
    void dispatch({ type: CREDIT_SAVE, payload })
