/** The id of a delivery mode. */
export enum DeliveryModeIdType {
  ExpressDelivery = 1001,
  SelfMention = 1002,
  CitywideDelivery = 1004,
  StorePickUp = 1005,
}

/** The name of a delivery mode, as the back end gives it with the items of a checkout. */
export enum DeliveryModeType {
  SelfPick = '自提',
  Express = '快递',
  SameCity = '同城配',
}

export enum CheckoutInvoiceStatus {
  Disable = 0,
  Enable = 1,
}

export enum ResponseCheckoutInvoiceShowStatus {
  NoNeedForPaper = 'NO_NEED_FOR_PAPER',
  NoNeedForElectronic = 'NO_NEED_FOR_ELECTRONIC',
  NotSupport = 'NOT_SUPPORT',
  Automatic = 'AUTOMATIC',
}

export enum ValidStatus {
  Invalid = 'INVALID',
  Valid = 'VALID',
}

export enum CouponStyleType {
  BalanceCoupon = 'BALANCE_COUPON',
  FaceValueCoupon = 'FACE_VALUE_COUPON',
  DiscountCoupon = 'DISCOUNT_COUPON',
  FullCoupon = 'FULL_COUPON',
}

export enum TriggerBehaviorEnum {
  TriggerSystem = 'TRIGGER_SYSTEM',
  TriggerMember = 'TRIGGER_MEMBER',
}

export enum ConsigneeTagEnum {
  Home = 'HOME',
  Office = 'OFFICE',
}

export enum ConsigneeDisplayMode {
  Checkout = 'checkout',
  Management = 'management',
}

/** What kind of business a mall is. */
export enum SubsiteFormat {
  Supermarket = 'SUPERMARKET',
  Store = 'STORE',
  Other = 'OTHER',
}

/** The kind of order that a checkout creates; the record of an order has an `OrderType`. */
export enum OrderTypeEnum {
  Ordinary = 'ORDINARY',
  Reserve = 'RESERVE',
  GroupBuying = 'GROUP_BUYING',
  InternalPurchase = 'INTERNAL_PURCHASE',
  MallActivity = 'MALL_ACTIVITY',
  BlindBox = 'BLIND_BOX',
  CreditEshop = 'CREDIT_ESHOP',
  Bargain = 'BARGAIN',
  CashierOrder = 'CASHIER_ORDER',
}

/** The kind in the record of an order; what a checkout creates is an `OrderTypeEnum`. */
export enum OrderType {
  Normal = 'ordinary',
  Presale = 'presale',
  GroupBuying = 'groupBuying',
  InternalPurchase = 'InternalPurchase',
  EStoredValueCard = 'eStoredValueCard',
  PStoredValueCard = 'pStoredValueCard',
  ERechargeStoredValueCard = 'eRechargestoredValueCard',
  CashierOrder = 'CASHIER_ORDER',
}

/** Ascending with the progress of the order: callers compare them. */
export enum OrderStatus {
  ToBePaid = 1,
  Paid = 2,
  Reviewed = 3,
  SignedIn = 4,
  Canceled = 5,
}

/** Keyed by the name of the status: `OrderStatusText[OrderStatus[order.orderStatus]]`. */
export const OrderStatusText: Record<string, string> = {
  ToBePaid: '待支付',
  Paid: '待发货',
  Reviewed: '待收货',
  SignedIn: '已签收',
  Canceled: '已取消',
}

export enum OrderStatusReq {
  All = 0,
  UnPay = 1,
  UnSend = 2,
  UnReceive = 3,
  UnComment = 4,
}

/** The shortcuts of the member centre that open the order hub. */
export enum MenuContentOrderType {
  Create = 'CREATE',
  Payment = 'PAYMENT',
  Stockout = 'STOCKOUT',
  Receive = 'RECEIVE',
  SendOrder = 'SEND_ORDER',
  WaitPay = 'WAIT_PAY',
  WaitAudit = 'WAIT_AUDIT',
  AuditApproved = 'AUDIT_APPROVED',
  Participated = 'PARTICIPATED',
  Canceled = 'CANCELED',
}

export enum OrderAuditProcessStatus {
  Waited = 'WAITED',
  Passed = 'PASSED',
  Rejected = 'REJECTED',
}

export enum OrderAuditProcessPassedStatus {
  Success = 'SUCCESS',
}

export enum DeliveryDateType {
  Now = 'NOW',
  SpecifiedTime = 'SPECIFIED_TIME',
  SpecifiedDate = 'SPECIFIED_DATE',
  WithinSpecifiedTime = 'WITHIN_SPECIFIED_TIME',
  AfterSpecifiedTime = 'AFTER_SPECIFIED_TIME',
}

/** How the goods of a whole checkout reach the member. */
export enum SelectDeliveryMode {
  Self = 'SELF',
  Expressage = 'EXPRESSAGE',
  CityWith = 'CITY_WITH',
}

export enum DepositOrdersStatus {
  Payment = 'PAYMENT',
  Used = 'USED',
  Refunding = 'REFUNDING',
  Cancelled = 'CANCELLED',
}

/** Filters the list of deposit orders. `All` is never sent. */
export enum DepositOrdersStatusTab {
  Payment = 'PAYMENT',
  Used = 'USED',
  Refund = 'REFUND',
  All = 'ALL',
}
