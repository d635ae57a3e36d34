import { CouponRuleSource } from '@/common/enums/coupon'
import { OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'

/** Shows the coupons that this app gives out, also in a mall where those of other systems stand first. */
export const openMyCoupons = () =>
  void navigateToNamed(OperatorType.Navigate, {
    target: 'service.coupon',
    couponSource: CouponRuleSource.Online,
  })
