import { CouponType, CouponValueType } from '@/common/enums/coupon'
import type { SharePageActivity } from '@/services/campaigns/sharePage'

import { getRewards, noticeOf, recordItems } from './rules'

afterEach(() => jest.useRealTimers())

test.each([
  [CouponType.Cash, CouponValueType.Amount, 2, '10元代金券*2'],
  [CouponType.Parking, CouponValueType.Hours, 1, '10小时停车券'],
  [CouponType.Gift, CouponValueType.No, 1, '礼品券'],
  [CouponType.Package, CouponValueType.Amount, 3, '组合奖励'],
])('%s by %s, %d of them, reads %s', (couponType, type, quantity, text) => {
  const coupons = [{ couponType, couponValue: { type, value: 10 }, quantity }]
  expect(getRewards({ stepValue: 1, point: 0, coupons })).toMatchObject([{ text }])
})

test.each([
  ['2026-04-30T23:59:59', '活动将于05月01日开始，敬请期待'],
  ['2026-05-01T00:00:00', undefined],
  ['2026-05-04T00:00:00', '活动已结束'],
])('at %s in the mall, the member is told %s', (now, notice) => {
  jest.useFakeTimers({ now: new Date(`${now}+08:00`) })
  const activity = { startTime: '2026-05-01 00:00:00', endTime: '2026-05-03 23:59:59' } as SharePageActivity
  expect(noticeOf(activity)).toBe(notice)
})

test('rewards of both kinds stand newest first', () => {
  const items = recordItems({
    assetRewards: [{ name: '积分', rewardValue: 10, rewardTime: 5 }],
    couponRewards: [{ couponId: 7, couponRuleId: 3, couponName: '咖啡券', rewardTime: 9 }],
  })
  expect(items).toMatchObject([
    { name: '咖啡券', url: expect.stringContaining('?couponRuleId=3&couponDataId=7') },
    { name: '10积分' },
  ])
})
