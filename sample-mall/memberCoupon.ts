import type { Domain } from './mall'
import { memberOf } from './members'

export const memberCoupon: Domain = (mall) => {
  mall.get('/NUBRA-COUPON/front/coupons/mine/count', (context) => {
    const { coupons } = memberOf(context)
    const isOurs = context.req.query('coupon_source') === 'ONLINE'
    return context.json({ count: isOurs ? coupons.reduce((sum, { quantity }) => sum + quantity, 0) : 0 })
  })
}
