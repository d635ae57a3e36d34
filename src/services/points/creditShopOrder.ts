import type { CreditEshopOrderStatus } from '@/common/enums/creditShop'

import { type Answer, get, type Id, type PagedResult } from '../client'
import type { ToPayParam } from '../payment/payment'

/** What an order and an application for its refund both tell. */
export interface CreditShopOrderSummary {
  orderId: Id
  orderNo: string | null
  /** `CreditEshopOrderType.PointOrder` for goods; anything else is a coupon. */
  orderType?: string | null
  subsiteName?: string | null
  /** The yuan that are due beside the points. */
  payableAmount?: number | null
  payablePointAmount?: number | null
  totalQuantity?: number | null
  orderItems?:
    | {
        goodsId?: Id | null
        productId?: Id | null
        picUrl?: string | null
        productName?: string | null
        point?: number | null
        price?: number | null
      }[]
    | null
}

export interface CreditShopOrderRecord extends CreditShopOrderSummary {
  orderStatus: CreditEshopOrderStatus | null
  /** Seconds left to pay. */
  expireTime?: number | string | null
  paymentReceiptId?: Id | null
  toPayParam?: ToPayParam | null
  saleRuleId?: Id | null
  traces?: { message?: string | null; time?: string | null }[] | null
  deliveryMode?: { id: Id } | null
  receiveable?: boolean | null
  reBuyable?: boolean | null
  cancelable?: boolean | null
  canRefund?: boolean | null
  selfExtractingCode?: string | null
  /** A cancel now only asks customer service for the money back. */
  refundableAfterReviewed?: boolean | null
}

export interface CreditShopServiceApplyRecord extends CreditShopOrderSummary {
  serviceStatus?: string | null
}

export const getCreditShopOrdersMine = (
  orderStatus: string,
  page = 1,
  perPage = 12,
): Answer<PagedResult<CreditShopOrderRecord>> =>
  get('/NUBRA-SEARCH/front/credit_eshop_order/search', { orderStatus, page, perPage })

/** The orders for which the member has applied for after-sale service. */
export const getCreditShopOrdersServiceApply = (
  page = 1,
  perPage = 12,
): Answer<PagedResult<CreditShopServiceApplyRecord>> =>
  get('/NUBRA-SEARCH/front/credit_eshop_order/service_apply/search', { page, perPage })
