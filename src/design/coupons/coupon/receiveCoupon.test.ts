import { CouponType } from '@/common/enums/coupon'
import { isAskedQuietly } from '@/services/client'
import { getCouponRuleDetail, postBindByCouponRule, type ShelfCoupon } from '@/services/coupons/coupon'
import { checkLoginByTenant } from '@/session/login/loginPage'

import { receiveCoupon } from './receiveCoupon'

jest.mock('@/services/coupons/coupon')
jest.mock('@/session/login/loginPage')

const refresh = jest.fn().mockResolvedValue(undefined)
const claim = (couponType: CouponType) => {
  jest.mocked(checkLoginByTenant).mockReturnValue(true)
  const coupon = { couponRule: { id: 5, couponType } } as ShelfCoupon
  return receiveCoupon(coupon, { refresh, onPackage: jest.fn() })
}

test('after a refused claim, the block shows how the member stands to the coupon', async () => {
  jest.mocked(postBindByCouponRule).mockRejectedValue(new Error('已领取过'))
  await expect(claim(CouponType.Cash)).rejects.toThrow('已领取过')
  expect(refresh).toHaveBeenCalledTimes(1)
})

test('what cannot be read of a claimed package does not cover the claim', async () => {
  const ruleItems = [{ couponRule: { id: 6 } }]
  jest.mocked(postBindByCouponRule).mockResolvedValue({ data: ruleItems } as never)
  const questions: boolean[] = []
  jest.mocked(getCouponRuleDetail).mockImplementation(async () => {
    questions.push(isAskedQuietly())
    return { data: { ruleItems } } as never
  })
  await claim(CouponType.Package)
  expect(questions).toEqual([true, true])
})
