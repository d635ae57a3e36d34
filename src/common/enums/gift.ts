export enum GiftOrderStatus {
  NotBing = 'NOT_BIND',
  Binded = 'BINDED',
  Expired = 'EXPIRED',
}

export enum SubscribeEnum {
  SubscribeShow = 'SUBSCRIBE_SHOW',
  SubscribeApprove = 'SUBSCRIBE_APPROVE',
  SubscribeDisabled = 'SUBSCRIBE_DISABLED',
}

export enum LimitPeriod {
  Year = 'YEAR',
  Day = 'DAY',
  Week = 'WEEK',
  Month = 'MONTH',
}
