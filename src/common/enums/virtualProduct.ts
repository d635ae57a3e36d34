/**
 * Fixed texts for virtual products, their orders, refunds and origins, with Chinese labels. The
 * two status tables are keyed by the camel form, so 'REFUND_FINISH' has to become 'RefundFinish'
 * before the look-up, while the origin table takes 'DOUYIN' as it is.
 */
export enum VirtualProductTypeEnum {
  SaleCoupon = 'SALE_COUPON',
  MallActivity = 'MALL_ACTIVITY',
  CreditEshop = 'CREDIT_ESHOP',
  GroupBuyingCoupon = 'GROUP_BUYING_COUPON',
  CouponPackage = 'COUPON_PACKAGE',
  ServiceReservedActivity = 'SERVICE_RESERVED_ACTIVITY',
}

export enum VirtualProductDefinationType {
  Coupon = 'COUPON',
  CouponPackage = 'COUPON_PACKAGE',
}

export enum VirtualOrderStatus {
  Create = 'CREATE',
  Payment = 'PAYMENT',
  Receive = 'RECEIVE',
  Refund = 'REFUND',
  RefundFinish = 'REFUND_FINISH',
  Cancel = 'CANCEL',
  Close = 'CLOSE',
}

/** Keyed by `toCamel` of the status. */
export const VirtualOrderStatusText: Record<string, string> = {
  Create: '待支付',
  Payment: '待使用',
  Receive: '已完成',
  Refund: '退款中',
  RefundFinish: '已退款',
  Cancel: '已取消',
  Close: '已关闭',
}

/**
 * A filter, not a status: it adds 'ALL' and has no value for received, refunded, cancelled or
 * closed orders.
 */
export enum VirtualOrderStatusReq {
  All = 'ALL',
  Create = 'CREATE',
  Payment = 'PAYMENT',
  Refund = 'REFUND',
}

/**
 * The label table below also knows `Applying`, which has no member here.
 */
export enum VirtualOrderRefundStatus {
  RefundSucc = 'REFUND_SUCC',
}

/** Keyed by `toCamel` of the status. */
export const VirtualOrderRefundStatusText: Record<string, string> = {
  Applying: '退款中',
  RefundSucc: '退款成功',
}

export enum VirtualOrderOrigin {
  Douyin = 'DOUYIN',
}

export const VirtualOrderOriginText: Record<string, string> = {
  [VirtualOrderOrigin.Douyin]: '抖音',
}

export enum UpstreamSystem {
  Douyin = 'DOUYIN',
}

export enum RefundType {
  Expire = 'EXPIRE',
  AnyTime = 'ANY_TIME',
  PackageRefund = 'PACKAGE_REFUND',
}
