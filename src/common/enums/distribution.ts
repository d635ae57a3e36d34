export enum DistributionMemberIdentity {
  Distributor = 'DISTRIBUTOR',
  ShoppingGuide = 'SHOPPING_GUIDE',
}

export enum MembersIdentitiesApplyStatus {
  Waiting = 'WAITING',
  Success = 'SUCCESS',
  Fail = 'FAIL',
}

export enum SettlementNavBarEnum {
  Withdrawn = 'CASH',
  Settled = 'WRITE_OFF',
  Unsettlement = 'NOT_WRITE_OFF',
  Canceled = 'CANCLE',
}

export enum DistributionGoodsSettlement {
  Waiting = 'NOT_WRITE_OFF',
  Completed = 'WRITE_OFF',
  Cancelled = 'CASH',
  FinishWithdrawal = Cancelled,
}
