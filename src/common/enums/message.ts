/** What a verification code is for. */
export enum VysSendEvent {
  MobileRegisteredValidation = 'MOBILE_REGISTERED_VALIDATION',
  FindPassword = 'FIND_PASSWORD',
  MobileBind = 'MOBILE_BIND',
  CenterBeforeChangeMobile = 'CENTER_BEFORE_CHANGE_MOBILE',
  CenterBeforeChangePayPassword = 'CENTER_BEFORE_CHANGE_PAY_PASSWORD',
  InternalPurchaseCalidation = 'INTERNAL_PURCHASE_VALIDATION',
  PaymentVerifyCodeSms = 'PAYMENT_VERIFY_CODE_SMS',
  MemberLogoffValidation = 'MEMBER_LOGOFF_VALIDATION',
}

/**
 * `ObjValueByWechatTemplateType` does not take these values, in spite of its name: its keys are
 * those of `NewSubscribeType`.
 */
export enum WechatTemplateType {
  GroupBuyingPayment = 'GROUP_BUYING_PAYMENT',
  MallActivityNotice = 'MALL_ACTIVITY_NOTICE',
  MallActivityBeginNotice = 'MALL_ACTIVITY_BEGIN_NOTICE',
  MallActivityMessage = 'MALL_ACTIVITY_MESSAGE',
  CheckinNotice = 'CHECKIN_NOTICE',
  InvitationRewardNotice = 'INVITATION_REWARD_NOTICE',
  LotteryCodeNotice = 'LOTTERY_CODE_NOTICE',
  CouponExpiredNotice = 'COUPON_EXPIRED_NOTICE',
  CouponNotice = 'COUPON_NOTICE',
  PresaleWechatNotice = 'PRESALE_WECHAT_NOTICE',
  GoodsSaleRegular = 'GOODS_SALE_REGULAR',
  PhotoCreditingAudit = 'PHOTO_CREDITING_AUDIT',
  CreditEshopSaleRegular = 'CREDIT_ESHOP_SALE_REGULAR',
}

/**
 * Three texts, those for the check-in, the goods sale and the credit shop sale, are also in
 * `WechatTemplateType`; the others are not. A member added here needs an entry in
 * `AppSubscribeNoticeObjTypeOptions`, or the type check fails.
 */
export enum AppTemplateEvent {
  CouponReceiveRemind = 'COUPON_RECEIVE_REMIND',
  /**
   * Shares the object type 'MALL_ACTIVITY' with the absence event below, so the object type alone
   * does not tell the two apart and the event has to go with it.
   */
  MallActivityRegistrationStartedMSG = 'MALL_ACTIVITY_REGISTRATION_STARTED_MSG',
  MallActivityRegistrationAbsentedMSG = 'MALL_ACTIVITY_REGISTRATION_ABSENTED_MSG',
  ActivityNotice = 'ACTIVITY_NOTICE',
  CreditEshopSaleRegular = 'CREDIT_ESHOP_SALE_REGULAR',
  GoodsSaleRegular = 'GOODS_SALE_REGULAR',
  CheckinNotice = 'CHECKIN_NOTICE',
  FeedBackNotice = 'FEED_BACK_NOTICE',
}

/** What a notice is about, sent along with its event. */
export const AppSubscribeNoticeObjTypeOptions: Record<AppTemplateEvent, string> = {
  [AppTemplateEvent.CouponReceiveRemind]: 'COUPON_RECEIVE',
  [AppTemplateEvent.MallActivityRegistrationStartedMSG]: 'MALL_ACTIVITY',
  [AppTemplateEvent.MallActivityRegistrationAbsentedMSG]: 'MALL_ACTIVITY',
  [AppTemplateEvent.ActivityNotice]: 'ACTIVITY',
  [AppTemplateEvent.CreditEshopSaleRegular]: 'ACTIVITY_CREDIT_ESHOP',
  [AppTemplateEvent.GoodsSaleRegular]: 'GOODS',
  [AppTemplateEvent.CheckinNotice]: 'ACTIVITY_CHECKIN',
  [AppTemplateEvent.FeedBackNotice]: 'FEED_BACK_NOTICE',
}

/**
 * The text equals that of `AppTemplateEvent.FeedBackNotice`, but it is a separate type with its
 * own table of object types.
 */
export enum NewSubscribeType {
  FeedBackNotice = 'FEED_BACK_NOTICE',
}

/**
 * Typed over the whole enum, so a new member without an entry does not compile. The value equals
 * its key here, but that is no rule to build on: in the app's table 'CHECKIN_NOTICE' gives
 * 'ACTIVITY_CHECKIN'.
 */
export const ObjValueByWechatTemplateType: Record<NewSubscribeType, string> = {
  [NewSubscribeType.FeedBackNotice]: 'FEED_BACK_NOTICE',
}

export enum MiniprogramCodeStatisticsType {
  Scan = 'SCAN',
  Register = 'REGISTER',
  Order = 'ORDER',
  Login = 'LOGIN',
}
