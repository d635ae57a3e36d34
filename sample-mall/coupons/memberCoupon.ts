import { memberOf } from '../member/members'
import type { Domain } from '../wire'

export const memberCoupon: Domain = (mall) => {
  mall.get('/NUBRA-COUPON/front/coupons/mine/count', (context) => {
    const { coupons } = memberOf(context)
    const isOurs = context.req.query('coupon_source') === 'ONLINE'
    return context.json({ count: isOurs ? coupons.reduce((sum, { quantity }) => sum + quantity, 0) : 0 })
  })
}
