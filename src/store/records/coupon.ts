import type { ConsumeCondition, CouponValueType } from '@/common/enums/coupon'

/** What a coupon is worth, on what condition, and when. */
export interface CouponWorth {
  couponValue?: {
    /** Yuan, hours, or what is left to pay as a fraction: 0.85 is 8.5折. */
    value?: number | string | null
    type?: CouponValueType | null
    /** Stands before a discount: the card level that it is for. */
    dynamicTypeValue?: string | null
  } | null
  consumeRule?: {
    condition?: ConsumeCondition | null
    conditionLowerValue?: number | string | null
    consumeRuleDescription?: string | null
    /** The threshold of a partner's coupon, in the partner's words. */
    thresholdDescription?: string | null
  } | null
  /** The dates as they are to be shown. */
  period?: { permanent?: boolean | null; startDate?: string | null; endDate?: string | null } | null
}
