import { memberOf } from '../member/members'
import type { Domain } from '../wire'
import { couponBalanceOf, usableBalanceCouponsOf } from './records/balanceCoupons'

export const balanceCoupon: Domain = (mall) => {
  mall.get('/NUBRA-COUPON/front/balance_coupons/mine/count', (context) => {
    const { id } = memberOf(context)
    return context.json({
      member_balance_coupon_count: usableBalanceCouponsOf(id).length,
      member_balance_coupon_amount: couponBalanceOf(id),
    })
  })
}
