import { formatPrice } from '@/common/pure/prices'
import type { Id } from '@/services/client'
import type { Checkout, CheckoutCoupon } from '@/store/records/checkout'

import { getFreightCouponValue } from '../amounts/getFreightDiscountData'

export const idsOf = (coupons?: CheckoutCoupon[] | null) => coupons?.map(({ id }) => id) ?? []

/** The coupons of these ids, in the order of the ids. */
export const pickCoupons = (ids: Id[], coupons: CheckoutCoupon[]) =>
  ids.flatMap((id) => coupons.find((coupon) => coupon.id === id) ?? [])

/** The choice after a tap. A coupon that does not stack puts all others out; the server judges the rest. */
export function toggleCoupon(chosenIds: Id[], tappedId: Id, available: CheckoutCoupon[]) {
  const tapped = available.find(({ id }) => id === tappedId)
  const others = chosenIds.filter((id) => id !== tappedId)
  if (!tapped || tapped.selected) return others
  const staying = tapped.stackable ? others : others.filter((id) => !idsOf(available).includes(id))
  return [...staying, tappedId]
}

export function summarizeCoupons(checkout: Checkout, availableCount: number) {
  if (availableCount === 0) return { text: '无可用', kind: 'none' } as const
  const discount = checkout.couponDiscountAmount || getFreightCouponValue(checkout)
  return discount
    ? ({ text: `-￥${formatPrice(discount)}`, kind: 'applied' } as const)
    : ({ text: `${availableCount}张优惠券可用`, kind: 'offered' } as const)
}
