export enum AvailableTimesType {
  Everyone = 'EVERYONE',
  EveryoneDaily = 'EVERYONE_DAILY',
}

export enum DrawStatus {
  None = 'NONE',
  Rewarded = 'REWARDED',
  NotRewarded = 'NOT_REWARDED',
}

export enum LotteryStatus {
  Rewarded = 'REWARDED',
  NotRewarded = 'NOT_REWARDED',
}

export enum LotteryExecuteStatus {
  None = 'NONE',
  Received = 'RECEIVED',
  Refunded = 'REFUNDED',
}

export enum BlindBoxActivityStatus {
  NotStarted = 'NOT_STARTED',
  Started = 'STARTED',
  Complete = 'COMPLETE',
  NoteComplete = 'NOT_COMPLETE',
}

export enum OpenBoxExecuteStatus {
  All = 'ALL',
  NotStarted = 'NOT_STARTED',
  Started = 'STARTED',
  Complete = 'COMPLETE',
  Sellout = 'SELL_OUT',
  Notcomplete = 'NOT_COMPLETE',
}

export enum ActivitiesExecuteStatus {
  NotStarted = 'NOT_STARTED',
  Started = 'STARTED',
  Complete = 'COMPLETE',
  SellOut = 'SELL_OUT',
}

export enum ExchangeMode {
  Share = 'SHARE',
  ShareAssist = 'SHARE_ASSIST',
  PointConsume = 'POINT_CONSUME',
}

/** Rows of the card area of a flip-card game. */
export enum CardsAreaSpecs {
  Layout33 = 'LAYOUT33',
  Layout23 = 'LAYOUT23',
  Layout13 = 'LAYOUT13',
}

export enum LotteryCodeActivitiesDataNormalConditionType {
  MemberCardLevel = 'MEMBER_CARD_LEVEL',
}
