export enum AfterSaleOrderType {
  Normal = 'NORMAL',
  Virtual = 'VIRTUAL',
  MallActivity = 'MALL_ACTIVITY',
}

export enum AfterSaleType {
  SalesReturn = 'SALES_RETURN',
  Refund = 'REFUND',
}

export enum AfterSaleGoodsType {
  Whole = 'WHOLE',
  Part = 'PART',
}

/** Filters the list of applications; `AfterSalesOrderStatus` is the state of one. */
export enum AfterSaleOrderStatus {
  All = 'ALL',
  Progress = 'PROGRESS',
  /** Finished or cancelled. */
  Ended = 'ENDED',
}

/** The state of an application; `AfterSaleOrderStatus` filters the list. */
export enum AfterSalesOrderStatus {
  Audit = 'AUDIT',
  SendBack = 'SEND_BACK',
  Refunding = 'REFUNDING',
  AfterSaleCancel = 'AFTER_SALE_CANCEL',
}

export enum RefundItemStatus {
  Undisposed = 'UNDISPOSED',
  InReview = 'IN_REVIEW',
  Passed = 'PASSED',
  Finish = 'FINISH',
  Canceled = 'CANCELED',
  Fail = 'FAIL',
}

export enum ServiceApplyStatus {
  Finished = 'FINISHED',
}

/** Refunds are listed in this order. */
export enum MoneyType {
  Amount = 1,
  Point = 2,
  Gold = 3,
  Coupon = 4,
}

export const MoneyTypeToText: { type: MoneyType; text: string }[] = [
  { type: MoneyType.Amount, text: '退款金额' },
  { type: MoneyType.Point, text: '积分抵扣' },
  { type: MoneyType.Coupon, text: '优惠券' },
]

export enum SendBackModeNumberEnum {
  Client = 1,
  Store = 3,
}

export enum ServiceApplyProcessNodes {
  CommitNode = 'COMMIT_NODE',
  PassNode = 'PASS_NODE',
  FinishNode = 'FINISH_NODE',
  CancelNode = 'CANCEL_NODE',
}

export enum CancelType {
  NoPass = 'NO_PASS',
}

export enum RewardRecycleDetailAssetType {
  Coupon = 'COUPON',
  Point = 'POINT',
}

/** How the application for a refund of a bought coupon stands. */
export enum EnumVirtualOrderStatus {
  Applying = 'APPLYING',
  ApplySucc = 'APPLY_SUCC',
  ApplyFail = 'APPLY_FAIL',
}

/** How the refund of a bought coupon stands. */
export enum EnumRefundStatus {
  Applying = 'APPLYING',
  RefundSucc = 'REFUND_SUCC',
}

export enum EnumMoneyType {
  Money = 'MONEY',
  Point = 'POINT',
}

export enum MallActivityAfterSaleStatus {
  Applying = 'APPLYING',
  ApplySucc = 'APPLY_SUCC',
  ApplyFail = 'APPLY_FAIL',
}

export enum MallActivityRefundStatus {
  Applying = 'APPLYING',
  RefundSucc = 'REFUND_SUCC',
}

export const MallActivityRefundStatusText: Record<string, string> = {
  [MallActivityRefundStatus.Applying]: '退款中',
  [MallActivityRefundStatus.RefundSucc]: '退款成功',
}

export enum EnumReasonsType {
  AfterSale = 'AFTER_SALE',
  MallActivity = 'MALL_ACTIVITY',
}

export enum ReasonType {
  CancelOrder = 'CANCEL_ORDER',
  TipOffNoteContent = 'TIP_OFF_NOTE_CONTENT',
  TipOffNoteComment = 'TIP_OFF_NOTE_COMMENT',
  TipOffNoteUser = 'TIP_OFF_NOTE_USER',
}
