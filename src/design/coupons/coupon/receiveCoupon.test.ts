import { postBindByCouponRule, type ShelfCoupon } from '@/services/coupons/coupon'
import { checkLoginByTenant } from '@/session/login/loginPage'

import { receiveCoupon } from './receiveCoupon'

jest.mock('@/services/coupons/coupon')
jest.mock('@/session/login/loginPage')

test('after a refused claim, the block shows how the member stands to the coupon', async () => {
  jest.mocked(checkLoginByTenant).mockReturnValue(true)
  jest.mocked(postBindByCouponRule).mockRejectedValue(new Error('已领取过'))
  const refresh = jest.fn().mockResolvedValue(undefined)
  const coupon = { couponRule: { id: 5 } } as ShelfCoupon
  await expect(receiveCoupon(coupon, { refresh, onPackage: jest.fn() })).rejects.toThrow('已领取过')
  expect(refresh).toHaveBeenCalledTimes(1)
})
