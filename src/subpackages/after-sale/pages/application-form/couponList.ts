import { formatPointAmount, formatPrice } from '@/common/pure/prices'
import type { CouponTicket } from '@/features/after-sale/couponTicket'

import { exact, joinAmounts, sumOf } from '../../shared/amounts'

export interface ChosenCoupon {
  ticket: CouponTicket
  quantity: number
}

/** One of each to begin with. What cannot be read counts as no coupon. */
export function readCouponList(text = '[]'): ChosenCoupon[] {
  try {
    const tickets: (CouponTicket | null)[] = JSON.parse(text)
    return tickets.flatMap((ticket) => (ticket?.definition ? [{ ticket, quantity: 1 }] : []))
  } catch {
    return []
  }
}

export function couponSumText(coupons: ChosenCoupon[]) {
  const total = (price: 'excutePrice' | 'pointExcutePrice') =>
    sumOf(coupons.map(({ ticket, quantity }) => exact(ticket.definition[price]).times(quantity)))
  return joinAmounts(formatPrice(total('excutePrice')), formatPointAmount(total('pointExcutePrice')), '￥')
}
