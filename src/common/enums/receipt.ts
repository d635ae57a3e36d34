/**
 * Fixed texts for receipt reviews, refunds and bill titles. `Fulfilled` is 'SUCCESS' and differs
 * from `Approved`.
 */
export enum SelfCreditingReviewStatus {
  Pending = 'PROCESSING',
  Fulfilled = 'SUCCESS',
  Rejected = 'FAIL',
  Exception = 'EXCEPTION',
  Approved = 'APPROVED',
}

export enum ElectronicRefundType {
  AllRefund = 'ALL_REFUND',
  PartRefund = 'PART_REFUND',
}

export enum ElectronicBillTitleMode {
  Text = 'text',
  Image = 'image',
}
