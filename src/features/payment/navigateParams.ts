import type { Id } from '@/services/client'

/** What kind of thing was bought, as the pay result needs to know. */
export enum PaidProductType {
  Goods,
  VirtualCoupon,
  CreditShop,
  Points,
}

export enum PayResultStatus {
  Paid = 1,
  Failed = 2,
}

/** What is paid, as the cashier and the pay result are told. */
export type NavigateParams = {
  /** As the pay result shows it: "59", "¥59", "200积分+9元". */
  orderAmount?: number | string | null
  /** The number of what is paid: an order, or a merged payment. */
  orderNumber?: Id | null
  orderNo?: string | null
  orderId?: Id | null
  /** Joined with ",". */
  orderIds?: string | null
  orderType?: string | null
  /** Of the order's first goods. */
  goodsId?: Id | null
  productId?: Id | null
  subsiteId?: Id | null
  activityId?: Id | null
  productType?: PaidProductType | null
  point?: number | null
  paymentType?: number | null
  /** The page below the cashier wants to hear of the payment itself, and no result shows. */
  isAppPay?: boolean
}

/** Of an activity's tickets, the result shows more. */
export interface PayResultQuery extends NavigateParams {
  activityName?: string
  quantity?: number
}
