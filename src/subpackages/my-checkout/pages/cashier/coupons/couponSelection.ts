import type { Id } from '@/services/client'
import type { CashierDeskBalanceCoupons, DeskCoupon } from '@/services/payment/payment'

import { sumOf } from '../receiptAmounts'

/** The server's answer to a selection, with that selection. */
export interface CouponList extends CashierDeskBalanceCoupons {
  selectedIds: Id[]
}

/** What the member has confirmed: `coupons` are the chosen ones. */
export interface CouponChoice extends CashierDeskBalanceCoupons {
  usedAmount: number
}

export const getSelected = ({ coupons, selectedIds }: CouponList) =>
  (coupons ?? []).filter(({ couponId }) => selectedIds.includes(couponId))

export const getSelectedSum = (list: CouponList) => sumOf(getSelected(list).map(({ amount }) => amount))

/** The selection after a tap on a coupon, or nothing when the coupon would pay more than may be paid. */
export function toggleCoupon(list: CouponList, { couponId, amount }: DeskCoupon) {
  const ids = getSelected(list).map((coupon) => coupon.couponId)
  if (ids.includes(couponId)) return ids.filter((id) => id !== couponId)
  return sumOf([getSelectedSum(list), amount]) > (list.maxAmount ?? 0) ? undefined : [...ids, couponId]
}
