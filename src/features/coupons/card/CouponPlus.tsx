import type { CouponScene } from './couponCardData'
import { PreviewCoupon } from './PreviewCoupon'
import { UseCoupon, type UseCouponProps } from './UseCoupon'

/** The card of a scene, for the two scenes that lists of coupons have. */
export function CouponPlus({ scene, ...card }: UseCouponProps & { scene: CouponScene }) {
  if (scene === 'use') return <UseCoupon {...card} />
  return scene === 'preview' ? <PreviewCoupon {...card} /> : null
}
