import type { Domain } from '../wire'

/** Every mall has the usual setting. */
export const memberCouponSetting: Domain = (mall) => {
  mall.get('/WEB-API/public/member_coupon_settings/:subsiteId', (context) => context.json(null))
}
