export enum CouponAvailableStatus {
  NoUse = 'NO_USE',
  NoNeed = 'NO_NEED',
  Available = 'AVAILABLE',
}

export enum CouponType {
  Cash = 'CASH',
  Gift = 'GIFT',
  Parking = 'PARKING',
  Package = 'PACKAGE',
  Freight = 'FREIGHT',
  Lottery = 'LOTTERY',
  Balance = 'BALANCE',
  VazivuvCash = 'VAZIVUV_CASH',
  VazivuvBalance = 'VAZIVUV_BALANCE',
  ZedaziCoupon = 'ZEDAZI_COUPON',
}

/** Keyed by `toCamel` of the kind. */
export const CouponTypeValue: Record<string, string> = {
  Cash: '代金券',
  Gift: '礼品券',
  Parking: '停车券',
  Package: '组合券包',
  Freight: '运费券',
  Lottery: '抽奖券',
  Balance: '余额券',
  VazivuvCash: '面值券',
  VazivuvBalance: '余额券',
  ZedaziCoupon: '优惠券',
}

export enum CouponValueType {
  No = 'NO',
  Amount = 'AMOUNT',
  Hours = 'HOURS',
  Times = 'TIMES',
  Discount = 'DISCOUNT',
  DynamicDiscount = 'DYNAMIC_DISCOUNT',
}

export enum ConsumeCondition {
  NoCondition = 'NOCONDITION',
  Money = 'MONEY',
  Weight = 'WEIGHT',
  Quantity = 'QUANTITY',
}

export enum ConsumeChannel {
  Online = 'ONLINE',
  Offline = 'OFFLINE',
  Parking = 'PARKING',
  OnlineAndOffline = 'ONLINE_AND_OFFLINE',
}

export enum ConsumeChannelDescriptionEnum {
  Online = 'ONLINE',
  Offline = 'OFFLINE',
  OnlineAndOffline = 'ONLINE_AND_OFFLINE',
  Parking = 'PARKING',
}

/** Keyed by `toCamel` of the channel. */
export const ConsumeChannelValue: Record<string, string> = {
  Online: '线上',
  Offline: '线下',
  Parking: '停车',
  OnlineAndOffline: '全渠道',
}

export enum CouponRuleSource {
  Online = 'ONLINE',
  Offline = 'OFFLINE',
}

export enum CouponRuleMode {
  GenerateCouponCode = 'GENERATE_COUPON_CODE',
  PrepareCouponCode = 'PREPARE_COUPON_CODE',
}

export enum CouponDataStatus {
  Enabled = 'ENABLED',
  Invalid = 'INVALID',
  Expired = 'EXPIRED',
}

export enum CouponBizStatus {
  Enabled = 'ENABLED',
  Used = 'USED',
  Invalid = 'INVALID',
  Expired = 'EXPIRED',
}

/** How far a member is with claiming a coupon. */
export enum CouponReceiveStatus {
  Normal = 'NORMAL',
  StockOut = 'STOCK_OUT',
  Received = 'RECEIVED',
  ReceivedAgain = 'RECEIVED_AGAIN',
  PackageReceived = 'PACKAGE_RECEIVED',
  Reminder = 'REMINDER',
  Subscribed = 'SUBSCRIBED',
  Expired = 'EXPIRED',
}

export enum CouponsQueryStatus {
  Enabled = 'ENABLED',
  Used = 'USED',
  Expired = 'EXPIRED',
}

export enum NavCouponType {
  All = 'ALL',
  Cash = 'CASH',
  Gift = 'GIFT',
  Freight = 'FREIGHT',
  Parking = 'PARKING',
}

export enum CouponEntryType {
  Receive = 'RECEIVE',
  CouponSelection = 'COUPON_SELECTION',
  ProductDetail = 'PRODUCT_DETAIL',
}

export enum ExecuteStatusEnum {
  Started = 'STARTED',
}

export enum ShowChannelEnum {
  Product = 'PRODUCT',
}

export enum ReceiveLimitEnum {
  CrowdLimit = 'CROWD_LIMIT',
  ExcludeCrowdLimit = 'EXCLUDE_CROWD_LIMIT',
}

export enum BusinessRuleUsageLimitType {
  Member = 'MEMBER',
  MemberDay = 'MEMBER_DAY',
}

/** Kinds of coupons that a partner of the mall issues. */
export enum FrontThirdCouponItemCouponType {
  Cash = 'CASH',
  Gift = 'GIFT',
  Lottery = 'LOTTERY',
  Balance = 'BALANCE',
  Discount = 'DISCOUNT',
  DynamicDiscount = 'DYNAMIC_DISCOUNT',
  Facevalue = 'FACEVALUE',
}

export enum FrontThirdCouponStatus {
  Available = 'AVAILABLE',
}

export enum ThirdCouponLotteryStatus {
  NotStarted = 'NOT_STARTED',
  AlreadyReward = 'ALREADY_REWARD',
  NotReward = 'NOT_REWARD',
  ExistLottery = 'EXIST_LOTTERY',
}

export enum OutlineCouponUsedConditionType {
  Nocondition = 'NOCONDITION',
  Money = 'MONEY',
  Weight = 'WEIGHT',
  Quantity = 'QUANTITY',
}
