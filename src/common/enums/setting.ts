/**
 * Fixed choices of the configuration: logout, templates and styles, page codes, tabs and floating
 * buttons. The theme mode and the buttons are numbers that begin at 0, so whether one is set has
 * to be tested against undefined and not by truthiness.
 */
export enum LogoutMode {
  NotShow = 'NOT_SHOW',
  Online = 'ONLINE',
  Below = 'BELOW',
}

export enum BandNavigationTemplate {
  Template1 = 'TEMPLATE1',
  Template2 = 'TEMPLATE2',
  Template3 = 'TEMPLATE3',
}

export enum PrivacyAgreementStyle {
  Style1 = 'STYLE1',
  Style2 = 'STYLE2',
}

export enum PageConfigCode {
  OrderMergePage = 'ORDER_MERGE_PAGE',
  InvoiceOrderMergePage = 'INVOICE_ORDER_MERGE_PAGE',
  BalanceCouponQrcode = 'BALANCE_COUPON_QRCODE',
}

/** The tabs of the invoice centre. */
export enum PageConfigOrderType {
  ShoppingReceipt = 'SHOPPING_RECEIPT',
  Carpark = 'CARPARK',
  Order = 'ORDER',
}

/** The tabs of the order hub. */
export enum OrderMergeTabSequencesItemType {
  ShoppingReceipt = 'SHOPPING_RECEIPT',
  /**
   * The invoice centre's tab is 'CARPARK', so the tab values of the two pages cannot be compared
   * with each other.
   */
  Parking = 'PARKING',
  SaleCoupon = 'SALE_COUPON',
  CreditEshop = 'CREDIT_ESHOP',
  MallActivityNew = 'MALL_ACTIVITY_NEW',
  ServiceReservedActivity = 'SERVICE_RESERVED_ACTIVITY',
  Order = 'ORDER',
  DepositOrder = 'DEPOSIT_ORDER',
  StoredValueCard = 'STORED_VALUE_CARD',
}

export enum BalanceCouponDisplayMode {
  Count = 'SINGLE_COUNT',
  Amount = 'MULTI_AMOUNT',
}

export enum ThemeStyleModeConfig {
  Classic = 0,
  Simplicity = 1,
}

/** The floating buttons of a page. */
export enum ActionButtonType {
  ToTop = 0,
  Contact = 1,
  Cart = 2,
  OrdersList = 3,
  ThirdContact = 4,
  Transfer = 5,
  /**
   * Set apart from the run of 0 to 5, so the values cannot serve as array positions.
   */
  Custom = 99,
}
