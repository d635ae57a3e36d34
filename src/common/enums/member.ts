/** The article that holds the text of an agreement. */
export enum AgreementId {
  User = 20321,
  Privacy = 20311,
  Clause = 20331,
  /**
   * `AgreementType` has no title for this one, so it can be reached by its article but not chosen
   * by title.
   */
  MemberCard = 20341,
}

/** The title of an agreement, which also chooses it in the address of the agreement page. */
export enum AgreementType {
  User = '用户协议',
  Privacy = '隐私协议',
  Clause = '服务条款及隐私政策',
}

export enum PassportsMemberLoginResult {
  Success = 'SUCCESS',
  Register = 'REGISTER',
  CreateCardRegister = 'CREATE_CARD_REGISTER',
}

/**
 * The texts differ from the member names, 'MAN' for `Male` for example, so compare through the
 * enum and not with a text built from the name.
 */
export enum MemberGender {
  Male = 'MAN',
  Female = 'WOMAN',
  Unknown = 'UNKNOWN',
}

export enum IDCardTypeEnum {
  Identity = 'IDENTITY',
  Passport = 'PASSPORT',
  Sergeant = 'SERGEANT',
  HKCard = 'HONG_KONG_AND_MACAO_PASS',
}

export enum TransType {
  In = 'IN',
  Out = 'OUT',
}

/**
 * These four texts all occur in `AccountTypeEnum` too, which adds experience, card experience and
 * the two commissions. TypeScript still treats the two enums as different types.
 */
export enum AccountType {
  Point = 'POINT',
  Amount = 'AMOUNT',
  Gold = 'GOLD',
  ParkingPoint = 'PARKING_POINT',
}

export enum AccountTypeEnum {
  Point = 'POINT',
  Amount = 'AMOUNT',
  Experience = 'EXPERIENCE',
  CardEXPERIENCE = 'CARD_EXPERIENCE',
  Commission = 'COMMISSION',
  Gold = 'GOLD',
  ParkingPoint = 'PARKING_POINT',
  DistributionCommission = 'DISTRIBUTION_COMMISSION',
}

/**
 * Holds the same two texts as `TransType` and `AccountTransLogType`. The values are equal at run
 * time, but a member of one enum cannot be assigned to another without a cast.
 */
export enum AcountTransType {
  In = 'IN',
  Out = 'OUT',
}

export enum IdentityType {
  Member = 'MEMBER',
  Distributor = 'DISTRIBUTOR',
}

/**
 * `UnCheck` is a state of its own, so a value other than `Completed` does not prove that the
 * profile is incomplete.
 */
export enum CompleteProfileActivityStatus {
  UnCheck = 'UN_CHECK',
  Incomplete = 'INCOMPLETE',
  Completed = 'COMPLETED',
}

/**
 * 'FALSE' and 'TRUE' are texts and both truthy, so a bare condition on the value would take
 * `False` for a yes. Compare with the members.
 */
export enum CompleteProfilePopupCheckStatus {
  UnCheck = 'UN_CHECK',
  False = 'FALSE',
  True = 'TRUE',
}

export enum RetentionStatus {
  Completed = 'COMPLETED',
  Uncompleted = 'UNCOMPLETED',
  None = 'NONE',
}

export enum UpgradeGiftRewardType {
  Point = 'POINT',
  Experience = 'EXPERIENCE',
  Coupon = 'COUPON',
}

export enum UpgradeGiftStatus {
  NotRearded = 'NOT_REWARDED',
  NotReceived = 'NOT_RECEIVED',
  Received = 'RECEIVED',
}

export enum ShowStatusEnum {
  View = 'VIEW',
  WaitForReceiving = 'WAIT_FOR_RECEIVING',
  None = 'NONE',
}

export enum CheckinStatus {
  UnStart = 'UNSTART',
  Running = 'RUNNING',
  AlreadyEnd = 'END',
  UnConfig = 'UNCONFIG',
}

export enum SubscribeStatus {
  Reminder = 'REMINDER',
  Subscribed = 'SUBSCRIBED',
}

export enum CheckinAssetRewardsType {
  Point = 'POINT',
  Experience = 'EXPERIENCE',
  Gold = 'GOLD',
}

export enum RegisterType {
  Mobile = 'MOBILE',
  WechatMiniProgram = 'WECHAT_MINI_PROGRAM',
}

export enum AccountTransLogType {
  In = 'IN',
  Out = 'OUT',
}

export enum DetailType {
  AnnualWelfare = 'ANNUAL_WELFARE',
  AmountAccounts = 'AMOUNT_ACCOUNTS',
}
