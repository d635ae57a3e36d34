/**
 * Fixed values for the pay award event market, from the kinds of activity and award to the states
 * of a coupon in a step. The award kinds are numbers and the rest are texts.
 */
export enum PayAwardMemberEventMarketLogItemActivityType {
  Wheeldraw = 'WHEEL_DRAW',
  RedPackageRain = 'RED_PACKAGE_RAIN',
  ScaratchCard = 'SCRATCH_CARD',
  LotteryCode = 'LOTTERY_CODE',
}

export enum PayAwardMemberEventMarketLogItemAwardType {
  Coupon = 2,
  CouponPackage = 6,
  Activity = 11,
}

export enum PayAwardEventMarketConsumeCondition {
  Single = 'SINGLE',
  ScopeSameDay = 'SCOPE_SAME_DAY',
  ScopeActivity = 'SCOPE_ACTIVITY',
}

export enum PayAwardEventMarketStatus {
  NotStarted = 'NOT_STARTED',
  Started = 'STARTED',
  Complte = 'COMPLETE',
  NotComplete = 'NOT_COMPLETE',
}

export enum PayAwardEventMarketType {
  EventMarketTypePayAward = 'EVENT_MARKET_TYPE_PAY_AWARD',
  PayAward = 'PAY_AWARD',
}

/**
 * Exceeding the limit has its own value, so an equality test for `WaitForRecieveing` does not
 * match a coupon in that state.
 */
export enum PayAwardEventMarketStepAwardItemCouponStatus {
  NotReachStep = 'NOT_REACH_STEP',
  WaitForRecieveing = 'WAIT_FOR_RECEIVING',
  Available = 'AVAILABLE',
  WaitForRecieveingButExceedLimit = 'WAIT_FOR_RECEIVING_BUT_EXCEED_LIMIT',
}
