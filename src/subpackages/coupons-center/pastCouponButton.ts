import type { CouponCardButton } from '@/features/coupons/card/CardFooter'

/** In a history the button only tells what became of the coupon. */
export const pastCouponButton = (text: string): CouponCardButton => ({
  text,
  type: 'primary',
  disabled: true,
  style: { backgroundColor: '#999', borderColor: '#999', color: '#fff' },
})
