import type { AfterSaleOrderStatus } from '@/common/enums/afterSale'
import { getMallActivityAfterSalesCheckInfo } from '@/services/after-sale/afterSale'
import type {
  AfterSaleEntity,
  AfterSaleLine,
  ExpressCompany,
  MallActivityAfterSaleInfo,
} from '@/store/records/afterSale'
import {
  AFTER_SALE_ACTIVATED_TAB_ID,
  AFTER_SALE_EXPRESS_COMPANY,
  AFTER_SALE_SAVE_MALL_ACTIVITY,
  AFTER_SALE_SAVE_ORDER,
  AFTER_SALE_SAVE_ORDER_ITEM,
} from '@/store/slices/afterSale'
import type { Deferred } from '@/store/store'

import { rememberCurrent } from '../rememberCurrent'

export const saveAfterOrder =
  (payload: AfterSaleEntity | null): Deferred =>
  (dispatch) =>
    void dispatch({ type: AFTER_SALE_SAVE_ORDER, payload })

export const saveAfterOrderItem =
  (payload: AfterSaleLine | null): Deferred =>
  (dispatch) =>
    void dispatch({ type: AFTER_SALE_SAVE_ORDER_ITEM, payload })

export const saveAfterExpressCompany =
  (payload: ExpressCompany | null): Deferred =>
  (dispatch) =>
    void dispatch({ type: AFTER_SALE_EXPRESS_COMPANY, payload })

/** The tab that the list turns to when it shows next. */
export const saveAfterActivatedTabId =
  (payload: AfterSaleOrderStatus | null): Deferred =>
  (dispatch) =>
    void dispatch({ type: AFTER_SALE_ACTIVATED_TAB_ID, payload })

let latestCheck = 0

/**
 * Gives a refund of tickets with the amounts that the server works out for it, and stores the one that was started
 * last. A failed check stores nothing, and rejects.
 */
export const saveMallActivityAfterSaleInfo =
  (wanted: Omit<MallActivityAfterSaleInfo, 'afterSaleInfo'>): Deferred<Promise<MallActivityAfterSaleInfo>> =>
  async (dispatch) => {
    const check = ++latestCheck
    const isSameMember = rememberCurrent('member')
    const refund: MallActivityAfterSaleInfo = { ...wanted, mallActivity: { ...wanted.mallActivity } }
    const { recordId, quantity = 0 } = refund
    if (quantity > 0)
      refund.afterSaleInfo = (await getMallActivityAfterSalesCheckInfo(recordId, quantity)).data
    if (check === latestCheck && isSameMember())
      dispatch({ type: AFTER_SALE_SAVE_MALL_ACTIVITY, payload: refund })
    return refund
  }
