/*
 * Checks that loading the coupon asset adds up just the counts admitted by the subsite's coupon
 * setting. The mocked services answer 1, 10 and 100, so the digits of each total tell which of
 * them went in.
 */
import { CouponRuleMode, CouponRuleSource } from '@/common/enums/coupon'
import { getMineCouponCount } from '@/services/memberCoupon'
import { getSubsiteMemberCouponSetting } from '@/services/memberCouponSetting'

import { assets, MemberAssetsEntityId } from './assets'

jest.mock('@/services/memberCoupon')
jest.mock('@/services/memberCouponSetting')
jest.mock('@/services/thirdCoupon', () => ({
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
  // A query with a coupon_code_mode counts 10 and one without it 1. Online with both modes thus
  // gives 1 + 10 = 11, and both sources with PrepareCouponCode alone give 10 + 100 = 110.
  jest.mocked(getSubsiteMemberCouponSetting).mockResolvedValue({ couponSources, couponModes } as never)
  jest
    .mocked(getMineCouponCount)
    .mockImplementation(async (query) => ({ data: { count: query.coupon_code_mode ? 10 : 1 } }) as never)
  expect(await assets[MemberAssetsEntityId.Coupon].load()).toBe(total)
})
