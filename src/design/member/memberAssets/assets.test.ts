import { CouponRuleMode, CouponRuleSource } from '@/common/enums/coupon'
import { getMineCouponCount } from '@/services/coupons/memberCoupon'
import { getSubsiteMemberCouponSetting } from '@/services/coupons/memberCouponSetting'

import { assets, MemberAssetsEntityId } from './assets'

jest.mock('@/services/coupons/memberCoupon')
jest.mock('@/services/coupons/memberCouponSetting')
jest.mock('@/services/coupons/thirdCoupon', () => ({
  getMineThirdCouponCount: async () => ({ data: { memberThirdCouponCount: 100 } }),
}))

const { Online, Offline } = CouponRuleSource
const { GenerateCouponCode, PrepareCouponCode } = CouponRuleMode

test.each([
  [[Online], [GenerateCouponCode], 1],
  [[Online], [GenerateCouponCode, PrepareCouponCode], 11],
  [[Offline], [GenerateCouponCode, PrepareCouponCode], 100],
  [[Online, Offline], [PrepareCouponCode], 110],
  [[], [], 0],
])('with coupons from %j with codes of %j, %d count', async (couponSources, couponModes, total) => {
  jest.mocked(getSubsiteMemberCouponSetting).mockResolvedValue({ couponSources, couponModes } as never)
  jest
    .mocked(getMineCouponCount)
    .mockImplementation(async (query) => ({ data: { count: query.coupon_code_mode ? 10 : 1 } }) as never)
  expect(await assets[MemberAssetsEntityId.Coupon].load()).toBe(total)
})
