import { CouponRuleMode, CouponRuleSource } from '@/common/enums/coupon'

/** How the back end is asked for the coupons of the modes that a mall counts. */
export function getSourceAndModeParams(couponModes: CouponRuleMode[]) {
  const only = couponModes.length === 1 && couponModes[0]
  if (only === CouponRuleMode.GenerateCouponCode) return { source: CouponRuleSource.Online }
  if (only === CouponRuleMode.PrepareCouponCode) return { source: CouponRuleSource.Offline, mode: only }
  return { excludeCrmCoupon: true }
}
