import { memberOf } from '../member/members'
import type { Domain } from '../wire'

export const balanceCoupon: Domain = (mall) => {
  mall.get('/NUBRA-COUPON/front/balance_coupons/mine/count', (context) => {
    const { balance_coupons: amounts } = memberOf(context)
    return context.json({
      member_balance_coupon_count: amounts.length,
      member_balance_coupon_amount: amounts.reduce((sum, amount) => sum + amount, 0),
    })
  })
}
