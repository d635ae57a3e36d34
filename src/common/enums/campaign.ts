export enum BillConditionUseTypeEnum {
  UserClaim = 'USER_CLAIM',
  Immediately = 'IMMEDIATELY',
}

export enum WatchWordActivityExecuteStatus {
  NotStarted = 'NOT_STARTED',
  Complete = 'COMPLETE',
}

export enum WatchWordEntrance {
  Hide = 'HIDE',
}

export enum EventType {
  Licked = 'LICKED',
  Comment = 'COMMENT',
  Favorites = 'FAVORITES',
  WheelDraw = 'WHEEL_DRAW',
  LotteryCode = 'LOTTERY_CODE',
  ScratchCard = 'SCRATCH_CARD',
  RedPackageRain = 'RED_PACKAGE_RAIN',
  BlindBox = 'BLIND_BOX',
  SlotMachine = 'SLOT_MACHINE',
}

export enum ActivityStatus {
  All = 'ALL',
  NotStarted = 'NOT_STARTED',
  Started = 'STARTED',
  Complete = 'COMPLETE',
}

export enum RewardType {
  Point = 'POINT',
  Experience = 'EXPERIENCE',
  Gold = 'GOLD',
  Coupon = 'COUPON',
  OnlineCoupon = 'ONLINE_COUPON',
  OfflineCoupon = 'OFFLINE_COUPON',
  None = 'NONE',
  PointDouble = 'POINT_DOUBLE',
  Custom = 'CUSTOM',
  Goods = 'GOODS',
}

export enum SharePageActivityStatus {
  Enabled = 'ENABLED',
  Disabled = 'DISABLED',
}

export enum SharePageActivityEventType {
  SharePageMemberRegister = 'SHARE_PAGE_MEMBER_REGISTER',
  SharePageVisitorAccess = 'SHARE_PAGE_VISITOR_ACCESS',
}

export enum SharePageMemberType {
  Member = 'MEMBER',
  Visitor = 'VISITOR',
}

export enum ActivityEventType {
  WheelDraw = 'WHEEL_DRAW',
  ScratchCard = 'SCRATCH_CARD',
  LotteryCode = 'LOTTERY_CODE',
  OpenBox = 'OPEN_BOX',
  FlipCard = 'FLIP_CARD',
  BlindBox = 'BLIND_BOX',
  SharePage = 'SHARE_PAGE',
  Fission = 'FISSION',
}

export enum RewardRecordStatus {
  Issued = 'ISSUED',
  Unissued = 'UNISSUED',
  Failissued = 'FAILISSUED',
  Unlottery = 'UNLOTTERY',
  None = 'NONE',
}

export enum LuckyRedPackageTip {
  Receive = 'RECEIVE',
  LuckyRedPackageEnd = 'LUCKY_RED_PACKAGE_END',
  MemberTimesEnough = 'MEMBER_TIMES_ENOUGH',
  NotNewMember = 'NOT_NEW_MEMBER',
}

export enum InvitationStatus {
  Enabled = 'ENABLED',
}

export enum InvitationRecordresult {
  Success = 'SUCCESS',
}

export enum InviterAassetRewardsType {
  Point = 'POINT',
  Experience = 'EXPERIENCE',
  Gold = 'GOLD',
  Custom = 'CUSTOM',
  Coupon = 'COUPON',
}

export enum BrowseTargetPageType {
  GoodsDetailPages = 'GOODS_DETAIL_PAGES',
  MerchantHomePages = 'MERCHANT_HOME_PAGES',
}

export enum BrowseTargetTypeEnum {
  GoodsDetailPage = 'GOODS_DETAIL_PAGES',
  MerchantHomePage = 'MERCHANT_HOME_PAGES',
}

/** Whether the prize of a winning lottery code can be fetched. */
export enum LotteryPrizeStatus {
  Conversion = 'CONVERSION',
  RewardTimePassed = 'REWARD_TIME_PASSED',
  Finish = 'FINISH',
}

export enum CollectionPointActivityStatus {
  NotStarted = 'NOT_STARTED',
  Started = 'STARTED',
  ComPlete = 'COMPLETE',
}

export enum CollectionPointActivityTimeRuleType {
  Consumption = 'CONSUMPTION',
  ConsumptionPerFull = 'CONSUMPTION_PER_FULL',
}

export enum ParticipatorTypeEnum {
  MemberCardLevel = 'MEMBER_CARD_LEVEL',
  Crowd = 'CROWD',
}
