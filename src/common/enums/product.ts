/**
 * Fixed values for goods, their prices, promotions, presales, flash sales and group buying. Some
 * ideas come in more than one encoding: a price kind is a word in three enums and a numbered text
 * in a fourth, and a promotion's condition is a word or a number. Nothing here converts between
 * them, so a value has to be compared with the enum that belongs to its field.
 */
export enum ProductPricingType {
  Normal = 'NORMAL',
  VirtualCoupon = 'VIRTUAL_COUPON',
  Weight = 'WEIGHT',
  Combine = 'COMBINE',
  QuickBilling = 'QUICK_BILLING',
  Points = 'POINTS',
  Gift = 'GIFT',
}

/**
 * Has four of the seven values of `ProductPricingType`; quick billing, points and gifts have no
 * member here.
 */
export enum ProductTypeEnum {
  Normal = 'NORMAL',
  VirtualCoupon = 'VIRTUAL_COUPON',
  Weight = 'WEIGHT',
  Combine = 'COMBINE',
}

export enum GoodsListPriceType {
  Sales = 'SALES',
  Promotion = 'PROMOTION',
  Presale = 'PRESALE',
  TimeLimit = 'TIMELIMIT',
  Market = 'MARKET',
  GroupBuying = 'GROUP_BUYING',
}

/**
 * The same six texts as `GoodsListPriceType`. `GoodsPriceType` differs from both: it has 'COST'
 * where these have 'GROUP_BUYING'.
 */
export enum PriceTypeEnum {
  Sales = 'SALES',
  Market = 'MARKET',
  GroupBuying = 'GROUP_BUYING',
  Promotion = 'PROMOTION',
  Timelimit = 'TIMELIMIT',
  Presale = 'PRESALE',
}

export enum GoodsPriceType {
  Sales = 'SALES',
  Market = 'MARKET',
  Cost = 'COST',
  Promotion = 'PROMOTION',
  Presale = 'PRESALE',
  TimeLimit = 'TIMELIMIT',
}

/** The price of a favourite, numbered as text by the back end. */
export enum CollectionGoodsPriceType {
  /**
   * The text '0' is truthy, unlike the number 0, and a strict comparison with the number fails.
   */
  Sale = '0',
  Promotion = '1',
  TimeLimit = '2',
  Gift = '3',
  Market = '4',
  Presale = '5',
}

export enum GoodsDisplayUnit {
  Gram = 'G',
  Kg = 'KG',
  Piece = 'PIECE',
}

export enum InventoryShowType {
  Tips = 'TIPS',
  Stock = 'STOCK',
}

export enum ActivityTagCode {
  PresaleReserve = 'PRESALE_RESERVE',
  PresaleFullPayment = 'PRESALE_FULL_PAYMENT',
  PresaleShareStock = 'PRESALE_SHARE_STOCK',
  PresaleDrawLots = 'PRESALE_DRAW_LOTS',
  PresaleReserveDrawLots = 'PRESALE_RESERVE_DRAW_LOTS',
  /**
   * In lower camel case among upper-case codes. The price enums write 'TIMELIMIT' and
   * `CompaignType` writes 'time_limit', so the three do not match one another.
   */
  TimeLimit = 'timeLimit',
  Bargain = 'BARGAIN',
}

export enum CompaignType {
  Presale = 'presale',
  TimeLimit = 'time_limit',
  GroupBuy = 'group_buy',
  CommunityGroupBuy = 'community_group_buy',
  ShareReward = 'share_reward',
  Coupon = 'coupon',
  General = 'general',
}

/**
 * Words for conditions that `ConditionTypeEnum` numbers: 'WEIGHT' here is 3 there.
 */
export enum PromotionConditionEnum {
  Nocondition = 'NOCONDITION',
  Money = 'MONEY',
  Weight = 'WEIGHT',
  Quantity = 'QUANTITY',
}

/** What a promotion of the cart asks for. */
export enum ConditionTypeEnum {
  Unconditional = 1,
  Amount = 2,
  Weight = 3,
  Quantity = 4,
}

/** What a promotion gives. */
export enum RewardTypeEnum {
  SendPresent = 1,
  WithAdditional = 2,
  SendCoupon = 3,
  SendPoint = 4,
  SubtractMoney = 5,
  /**
   * Separate from 5, as 66 is from 6. A test for `SubtractMoney` does not match a reduction that
   * comes from a coupon type, so code that treats both alike has to name both.
   */
  CouponTypeSubtractMoney = 55,
  SubtractFreight = 6,
  CouponTypeSubtractFreight = 66,
  MoneyNth = 7,
  ChoiceCoupon = 8,
  SendExperience = 10,
  FixedPrice = 11,
}

export enum PromotionTypeEnum {
  Single = 1,
  Multi = 2,
}

export enum ItemType {
  OnlyPresale = 'ONLY_PRESALE',
  OnlyPresaleLimit = 'ONLY_PRESALE_LIMIT',
  OnlyNormal = 'ONLY_NORMAL',
  PresaleNormal = 'PRESALE_NORMAL',
}

/**
 * With 'PRESALE_' in front, each of these texts is a value of `ActivityTagCode`: 'RESERVE' becomes
 * 'PRESALE_RESERVE'. The reverse does not hold, since 'PRESALE_SHARE_STOCK' has no mode.
 */
export enum ActivityMode {
  Reserve = 'RESERVE',
  FullPayment = 'FULL_PAYMENT',
  DrawLots = 'DRAW_LOTS',
  ReserveDrawLots = 'RESERVE_DRAW_LOTS',
}

export enum BtnStatusEnum {
  WaitingToReserve = 'WAITING_TO_RESERVE',
  Reserving = 'RESERVING',
  Reserved = 'RESERVED',
  WaitingToBuy = 'WAITING_TO_BUY',
  BuyNow = 'BUY_NOW',
  BuyNowDisabled = 'BUY_NOW_DISABLED',
  BuyFinish = 'BUY_FINISH',
}

/**
 * Not a copy of `BtnStatusEnum`: it has 'BUYING' where that has 'BUY_NOW', and nothing for the
 * reserved and the disabled states.
 */
export enum BtnLabelEnum {
  WaitingToReserve = 'WAITING_TO_RESERVE',
  Reserving = 'RESERVING',
  WaitingToBuy = 'WAITING_TO_BUY',
  Buying = 'BUYING',
  BuyFinish = 'BUY_FINISH',
}

export enum FlashSaleStatus {
  NotStarted = 1,
  Started = 2,
  End = 3,
}

export enum GroupBuyingStatus {
  None = 'NONE',
  InProgress = 'IN_PROGRESS',
  Success = 'SUCCESS',
  Fail = 'FAIL',
}

export enum GroupBuyingLimit {
  NotLimited = 'NOT_LIMITED',
  OnlyNew = 'ONLY_NEW',
}

export enum GroupBuyingProductType {
  GeneralProduct = 'GENERAL_PRODUCT',
  VirtualGoods = 'VIRTUAL_GOODS',
  AssembleProduct = 'ASSEMBLE_PRODUCT',
  AssembleCoupon = 'ASSEMBLE_COUPON',
  Coupon = 'COUPON',
}

export enum GroupBuyingNoProcessStatus {
  Settlement = 'SETTLEMENT',
  Payment = 'PAYMENT',
  Share = 'SHARE',
}

export enum LimitRuleType {
  EachOrder = 'EACH_ORDER',
  EachDay = 'EACH_DAY',
  EachWeek = 'EACH_WEEK',
  EachMouth = 'EACH_MONTH',
  EachYear = 'EACH_PERIOD',
}

export enum MerchantType {
  Self = 'SELF',
  Merchan = 'MERCHANT',
  Lease = 'LEASE',
  League = 'LEAGUE',
  Merchantself = 'MERCHANT_SELF',
  Other = 'OTHER',
}

/** The customs limit that a cart of imported goods breaks. */
export enum TradeQuotaEnum {
  Amount = 'AMOUNT',
  UnitPrice = 'UNIT_PRICE',
  Classes = 'CLASSES',
  Quantity = 'QUANTITY',
}
