import { goUseReceivedCoupon } from '@/features/coupons/actions/goUseReceivedCoupon'
import type { ShelfCoupon } from '@/services/coupons/coupon'

import { trackCouponTap } from './receiveCoupon'

export function onToUseCoupon(coupon: ShelfCoupon) {
  trackCouponTap('去使用', coupon)
  goUseReceivedCoupon(coupon)
}
