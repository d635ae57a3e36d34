import type { InvoiceContentType, InvoiceType } from '@/common/enums/invoice'
import type {
  DeliveryDateType,
  OrderAuditProcessPassedStatus,
  OrderAuditProcessStatus,
  OrderStatus,
  OrderType,
} from '@/common/enums/order'
import type { GoodsDisplayUnit, ProductPricingType } from '@/common/enums/product'

import type { Id } from '../client'
import type { ToPayParam } from '../payment/payment'
import type { GroupBuyingInfo } from '../promotions/groupBuying'

/** Yuan, as a number or as its text. */
type Amount = number | string

/** One part of goods that are sold as a set. */
export interface OrderCombineItem {
  orderItemId: Id
  pictureUrl?: string | null
  name: string | null
  styleName?: string | null
  quantity: number | null
}

export interface OrderProduct {
  orderItemId: Id
  goodsId: Id
  productId?: Id | null
  name: string | null
  pic?: string | null
  styleName?: string | null
  type?: ProductPricingType | null
  isGift?: boolean | null
  pointProductSaleRuleId?: Id | null
  price: Amount | null
  pointPrice?: number | null
  salesPrice?: { value: Amount | null } | null
  priceDisplayUnit?: string | null
  displayUnit?: GoodsDisplayUnit | null
  /** Grams. */
  weight?: number | null
  quantity: number | null
  crossborderProduct?: boolean | null
  combineItems?: OrderCombineItem[] | null
}

export interface OrderDelivery {
  deliveryModeId?: Id | null
  deliveryModeName?: string | null
  deliveryDateType?: DeliveryDateType | '' | null
  deliveryDate?: string | null
  deliveryStartDate?: string | null
  deliveryStartTime?: string | null
  deliveryEndDate?: string | null
  deliveryEndTime?: string | null
}

/** What the member may do with an order. */
export interface OrderActionFlags {
  isCancelable?: boolean | null
  isPayable?: boolean | null
  isCommentable?: boolean | null
  isRebuyable?: boolean | null
  isReceiveable?: boolean | null
  isRefundableAfterReviewed?: boolean | null
  isServiceable?: boolean | null
}

/** What one order and a merged payment both tell. */
export interface OrderSummary extends OrderActionFlags {
  orderStatus: OrderStatus | null
  activityId?: Id | null
  paymentReceiptId?: Id | null
  toPayParam?: ToPayParam | null
  orderAmount: Amount | null
  payableAmount: Amount | null
  payType?: Id | null
  payTypeName?: string | null
  productNum?: number | null
  orderCreateTime?: string | null
  remark?: string | null
  isDeletable?: boolean | null

  receiverName?: string | null
  mobile?: string | null
  regionName?: string | null
  address?: string | null
  /** Who declares the goods to the customs. */
  buyerName?: string | null
  identificationNumber?: string | null

  needInvoice?: boolean | null
  invoiceTitle?: string | null
  invoiceContent?: InvoiceContentType | null
  newInvoiceType?: InvoiceType | null
  invoiceId?: Id | null
  isShowApplyInvoice?: boolean | null

  productAmount?: Amount | null
  /** The points that the goods cost. */
  pointPaymentValue?: number | null
  freightFee?: Amount | null
  goodsDiscountAmount?: Amount | null
  freightFeeDiscount?: Amount | null
  /** What coupons have paid. */
  cardPaymentValue?: Amount | null
  pointPaymentAmount?: Amount | null
  memberCardDiscountAmount?: Amount | null
  balanceAmount?: Amount | null
  totalPriceDifference?: Amount | null
}

export interface OrderDetailRecord extends OrderSummary, OrderDelivery {
  id: Id
  orderNumber: string | null
  orderType: OrderType
  subsiteId: Id
  subsiteName?: string | null
  merchantId?: Id | null
  merchantName?: string | null
  products?: OrderProduct[] | null
  /** It travels in one parcel. */
  allPackage?: boolean | null
  packageCount?: number | null
  /** The latest stands last. */
  traces?: { time: string | null; content: string | null }[] | null
  selfExtractingCode?: string | null
  groupBuyingInfo?: GroupBuyingInfo | null
}

/** Orders that wait for one payment, by mall and delivery mode. */
export interface MergedPaymentRecord extends OrderSummary {
  subsiteOrders: {
    subsiteId: Id
    subsiteName?: string | null
    deliveryModeId?: Id | null
    orders: {
      id: Id
      orderNumber: string | null
      orderType: OrderType
      merchantName?: string | null
      deliveryEndDate?: string | null
      products?: OrderProduct[] | null
      orderDelivery?: OrderDelivery | null
    }[]
  }[]
}

/** How a member's request for the money back stands. */
export interface OrderProcessBill {
  auditProcess?: {
    /** Why it was rejected. */
    reason?: string | null
    status: { code: OrderAuditProcessStatus | null; description: string | null } | null
    refundStatus?: OrderAuditProcessPassedStatus | null
    time?: string | null
  } | null
}
