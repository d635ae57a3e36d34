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

export interface CouponKind {
  name: string
  /** What its value counts, where that is always the same. An amount without a unit of its own is money. */
  unit: string
  /** Takes money off. */
  isMoney: boolean
  /** Stands in the member's wallet: is asked for there, and has a tab. */
  isInWallet: boolean
}

/**
 * The kinds that the app knows, in the order of the wallet's tabs. The back end may know more: read them with
 * `getCouponKind`.
 */
export const couponKinds: Record<CouponType, CouponKind> = {
  [CouponType.Cash]: { name: '代金券', unit: '元', isMoney: true, isInWallet: true },
  [CouponType.Gift]: { name: '礼品券', unit: '', isMoney: false, isInWallet: true },
  [CouponType.Freight]: { name: '运费券', unit: '元', isMoney: true, isInWallet: true },
  [CouponType.Parking]: { name: '停车券', unit: '', isMoney: false, isInWallet: true },
  [CouponType.Package]: { name: '组合券包', unit: '', isMoney: false, isInWallet: false },
  [CouponType.Lottery]: { name: '抽奖券', unit: '次', isMoney: false, isInWallet: false },
  [CouponType.Balance]: { name: '余额券', unit: '', isMoney: false, isInWallet: false },
  [CouponType.VazivuvCash]: { name: '面值券', unit: '', isMoney: false, isInWallet: false },
  [CouponType.VazivuvBalance]: { name: '余额券', unit: '', isMoney: false, isInWallet: false },
  [CouponType.ZedaziCoupon]: { name: '优惠券', unit: '', isMoney: false, isInWallet: false },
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
