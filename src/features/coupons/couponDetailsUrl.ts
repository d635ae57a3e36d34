import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'

interface Wanted {
  couponRuleId: Id
  /** One coupon of the member. */
  couponDataId?: Id
  /** The member's coupons of the rule, named by one of them. */
  couponsId?: Id
  /** The activity in which the coupon is offered. */
  couponActivityId?: Id
}

export const couponDetailsUrl = (wanted: Wanted) =>
  pageUrl('/subpackages/send-coupon/pages/coupon-details/index', wanted)
