export enum DefinitionTypeEnum {
  Coupon = 'COUPON',
  CouponPackage = 'COUPON_PACKAGE',
}

export enum CreditEshopProductType {
  VirtualCoupon = 'VIRTUAL_COUPON',
  Points = 'POINTS',
}

export enum CreditProductExecuteStatusEnum {
  NotStarted = 'NOTSTARTED',
  Started = 'STARTED',
  Complete = 'COMPLETE',
}

export enum RuleTypeEnum {
  EachOrder = 'EACH_ORDER',
  EachDay = 'EACH_DAY',
  EachWeek = 'EACH_WEEK',
  EachMonth = 'EACH_MONTH',
  EachYaer = 'EACH_YAER',
  EachPreiod = 'EACH_PERIOD',
  EachMember = 'EACH_MEMBER',
}

export enum NormalConditionTypeEnum {
  MemberCardLevel = 'MEMBER_CARD_LEVEL',
  Crowd = 'CROWD',
}

export enum FrontPointRulesDescType {
  ConsumePoint = 'CONSUME_POINT',
  StopCarPoint = 'STOP_CAR_POINT',
}

/** Whether several balance coupons can be exchanged at once. */
export enum ProcTypeEnum {
  Multiple = 3,
  Single = 4,
}

export enum CreditEshopOrderStatus {
  Created = 'CREATED',
  Payment = 'PAYMENT',
  Stockout = 'STOCKOUT',
  Reviewed = 'REVIEWED',
  Received = 'RECEIVED',
  Cancelled = 'CANCELLED',
  Closed = 'CLOSED',
}

/** Keyed by `toCamel` of the status. */
export const CreditEshopOrderStatusText: Record<string, string> = {
  Created: '待支付',
  Payment: '待使用',
  Stockout: '待收货',
  Reviewed: '待发货',
  Received: '已完成',
  Cancelled: '已取消',
  Closed: '已关闭',
}

export enum CreditEshopOrderType {
  PointOrder = 'POINT_ORDER',
}

/** Keyed by `toCamel` of the application's status. */
export const CreditShopServiceStatusText: Record<string, string> = {
  Applying: '审核中',
  ApplySucc: '审核通过',
  ApplyFail: '审核不通过',
  RefundSucc: '退款成功',
}
