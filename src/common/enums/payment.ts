/**
 * Fixed values for paying: the modes and their groups, the client, the progress of a payment, the
 * password check and the order being paid for. `PaymentType` and `PaymentID` are numbers, the rest
 * are texts compared exactly. Some texts recur, such as 'BALANCE_CARD' in both `PaymentMode` and
 * `PaymentModeType`, yet the enums stay separate types, so a mode and a mode type need their own
 * comparisons.
 */
export enum PaymentMode {
  BalanceCard = 'BALANCE_CARD',
  PointPay = 'POINT_PAY',
  CouponPay = 'COUPON_PAY',
  PointDiscount = 'POINT_DISCOUNT',
  Gold = 'GOLD',
  WechatMiniProgramPay = 'WECHAT_MINI_PROGRAM_PAY',
  SixunWechatMiniProgramPay = 'SIXUN_WECHAT_MINI_PROGRAM_PAY',
  AlipayMiniProgramPay = 'ALIPAY_MINI_PROGRAM_PAY',
  ChinaUmsWechatMiniProgramPay = 'CHINA_UMS_WECHAT_MINI_PROGRAM_PAY',
  ChinaUmsQmfWechatMiniProgramPay = 'CHINA_UMS_QMF_WECHAT_MINI_PROGRAM_PAY',
  ChinaUmsQmfAlipayMiniProgramPay = 'CHINA_UMS_QMF_ALIPAY_MINI_PROGRAM_PAY',
  SandHippoWechatMiniProgramPay = 'SAND_HIPPO_WECHAT_MINI_PROGRAM_PAY',
  SandHippoAlipayMiniProgramPay = 'SAND_HIPPO_ALIPAY_MINI_PROGRAM_PAY',
  SemoorWechatMiniProgramPay = 'SEMOOR_WECHAT_MINI_PROGRAM_PAY',
  AgriculturalBankWechatMiniProgramPay = 'AGRICULTURAL_BANK_WECHAT_MINI_PROGRAM_PAY',
  BalanceCouponPay = 'BALANCE_COUPON_PAY',
  BalanceCouponDeductionPay = 'BALANCE_COUPON_DEDUCTION_PAY',
  MemberPassword = 'MEMBER_PASSWORD',
  ChinaMerchantsBankTransFerPay = 'CHINA_MERCHANTS_BANK_TRANS_FER_PAY',
  ChinaUmsWechatAppPay = 'CHINA_UMS_WECHAT_APP_PAY',
  ChinaUmsAlipayAppPay = 'CHINA_UMS_ALIPAY_APP_PAY',
}

export enum PasswordModifiablePaymentModeGroupType {
  MemberPassword = 'MEMBER_PASSWORD',
}

export enum PaymentModeType {
  CashOnDelivery = 'CASH_ON_DELIVERY',
  ThirdpartyPayment = 'THIRDPARTY_PAYMENT',
  InternalPayment = 'INTERNAL_PAYMENT',
  EGiftCardPayment = 'E_GIFT_CARD_PAYMENT',
  BalanceCard = 'BALANCE_CARD',
  BalanceCouponPay = 'BALANCE_COUPON_PAY',
}

/**
 * `Online` is 0 and therefore falsy: a truthiness test cannot tell it from a missing value.
 */
export enum PaymentType {
  Online = 0,
  Offline = 1,
}

export enum PaymentID {
  Weapp = 12,
  SiXun = 16,
}

/** The client that asks for the parameters of a payment. */
export enum PayCannel {
  Wechat = 'WECHAT_MINI_PROGRAM',
  Alipay = 'ALIPAY_MINI_PROGRAM',
  IOSApp = 'IOS_APP',
  AndroidApp = 'ANDROID_APP',
  H5 = 'H5',
}

export enum ApplicationType {
  Shop = 'SHOP',
  Show = 'SHOW',
}

/**
 * There is a middle state, so an order that is not `Paid` need not be `Unpaid`.
 */
export enum PaidType {
  Unpaid = 'UNPAID',
  PartialPayment = 'PARTIAL_PAYMENT',
  Paid = 'PAID',
}

/**
 * `Unknown` must stay apart from `Fail`. A lost answer does not prove that no money moved, and
 * treating it as a failure could lead the member to pay twice.
 */
export enum PayStatus {
  Waiting = 'WAITING',
  Pending = 'PENDING',
  Success = 'SUCCESS',
  Fail = 'FAIL',
  /** The answer was lost, and the receipt does not tell of the payment yet. */
  Unknown = 'UNKNOWN',
}

export enum PasswordType {
  Sms = 'SMS',
  Password = 'PASSWORD',
}

/**
 * Only `PasswordPass` is a pass. The other two results are distinct, so a test for `PasswordWrong`
 * alone would let `PasswordNo` through.
 */
export enum PayPasswordValidatedResult {
  PasswordNo = 'PASSWORD_NO',
  PasswordPass = 'PASSWORD_PASS',
  PasswordWrong = 'PASSWORD_WRONG',
}

export enum PaymentBusinessType {
  SalesOrder = 'SALES_ORDER',
  VirtualOrder = 'VIRTUAL_ORDER',
  CarparkOrder = 'CARPARK_ORDER',
}

/** Whose order it is. */
export enum OrganizationType {
  Subsite = 'SUBSITE',
  Merchant = 'MERCHANT',
}
