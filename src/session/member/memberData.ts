import { captureException } from '@/services/errorReporter'
import {
  AFTER_SALE_ACTIVATED_TAB_ID,
  AFTER_SALE_EXPRESS_COMPANY,
  AFTER_SALE_SAVE_MALL_ACTIVITY,
  AFTER_SALE_SAVE_ORDER,
  AFTER_SALE_SAVE_ORDER_ITEM,
} from '@/store/slices/afterSale'
import { CART_EMPTY, CART_REWARD, CART_SAVE_COUNT, CART_SPECIFICATION } from '@/store/slices/carts'
import { CHECKOUT_CLEAR, CHECKOUT_SAVE_PARAMS, SAVE_VIRTUAL_PRODUCT } from '@/store/slices/checkout'
import { deleteAllConsignee } from '@/store/slices/consignee'
import { COUPON_SAVE } from '@/store/slices/coupons'
import { CREDIT_SAVE } from '@/store/slices/creditShop'
import { DISTRIBUTION_SAVE } from '@/store/slices/distribution'
import { INTERNAL_PURCASE_CART_COUNT, INTERNAL_PURCHASE_CHECKOUT_SAVE } from '@/store/slices/internalPurchase'
import { MALL_ACTIVITY_CHECKOUT_SAVE } from '@/store/slices/mallActivity'
import { ORDER_TRACK_SAVE } from '@/store/slices/orderTrack'
import { PAYMENT_RECEIPT_SAVE } from '@/store/slices/pay'
import { PASSWORD_MODIFIABLE_PAYMENT_MODE_SAVE } from '@/store/slices/profile'
import { $Storage, StorageKey } from '@/store/storage'
import type { Deferred } from '@/store/store'

import { clearUnreads } from '../messages/messages'
import { resetCompleteProfileStatusLogout } from './completeProfile'
import { clearMemberCard } from './memberCard'
import { clearMineAssets, clearProfile } from './profile'

/** Empties every slice that holds something of the member. `loginHook` is not one: it is there to survive a login. */
export const clearMemberData = (): Deferred => (dispatch) => {
  dispatch(deleteAllConsignee())
  resetCompleteProfileStatusLogout()
  dispatch(clearProfile())
  dispatch(clearMineAssets())
  dispatch({ type: PASSWORD_MODIFIABLE_PAYMENT_MODE_SAVE, payload: null })
  dispatch(clearMemberCard())
  dispatch(clearUnreads())

  dispatch({ type: CART_EMPTY })
  dispatch({ type: CART_SAVE_COUNT, payload: 0 })
  dispatch({ type: CART_SPECIFICATION })
  dispatch({ type: CART_REWARD })
  dispatch({ type: INTERNAL_PURCASE_CART_COUNT, payload: 0 })

  dispatch({ type: CHECKOUT_CLEAR })
  dispatch({ type: CHECKOUT_SAVE_PARAMS })
  dispatch({ type: SAVE_VIRTUAL_PRODUCT })
  dispatch({ type: INTERNAL_PURCHASE_CHECKOUT_SAVE })
  dispatch({ type: CREDIT_SAVE, payload: null })
  dispatch({ type: MALL_ACTIVITY_CHECKOUT_SAVE, payload: null })
  dispatch({ type: PAYMENT_RECEIPT_SAVE, payload: { paymentReceipt: undefined } })

  dispatch({ type: ORDER_TRACK_SAVE, payload: null })
  dispatch({ type: AFTER_SALE_SAVE_ORDER, payload: null })
  dispatch({ type: AFTER_SALE_SAVE_ORDER_ITEM, payload: null })
  dispatch({ type: AFTER_SALE_EXPRESS_COMPANY, payload: null })
  dispatch({ type: AFTER_SALE_ACTIVATED_TAB_ID, payload: null })
  dispatch({ type: AFTER_SALE_SAVE_MALL_ACTIVITY, payload: null })
  dispatch({ type: COUPON_SAVE, payload: null })
  dispatch({ type: DISTRIBUTION_SAVE, payload: { isSupportChinaums: false } })
}

/** The other keys are the phone's: its mall, its position, its consents, the adverts it has shown, how it came here. */
const memberKeys = [
  StorageKey.Member,
  StorageKey.OpenId,
  StorageKey.DimensionSearchHistory,
  StorageKey.GuideSearchHistory,
  StorageKey.VirtualOrderData,
  StorageKey.IsSupportChinaums,
]

export function clearMemberStorage() {
  for (const key of memberKeys) $Storage.remove(key).catch(captureException)
}
