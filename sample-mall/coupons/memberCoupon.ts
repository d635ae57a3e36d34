import { memberOf } from '../member/members'
import type { Domain } from '../wire'
import { couponsOf } from './records/coupons'

export const memberCoupon: Domain = (mall) => {
  mall.get('/NUBRA-COUPON/front/coupons/mine/count', (context) => {
    const coupons = couponsOf(memberOf(context).id, 'ENABLED')
    const source = context.req.query('coupon_source')
    return context.json({ count: coupons.filter(({ rule }) => rule.source === source).length })
  })
}
