import { ConsumeChannel, CouponType } from '@/common/enums/coupon'
import {
  PayAwardMemberEventMarketLogItemActivityType as ActivityType,
  PayAwardMemberEventMarketLogItemAwardType as AwardType,
} from '@/common/enums/payAward'

import { getCouponProps, getCouponUrl, getGameUrl } from './rewards'

test.each([
  [CouponType.Parking, ConsumeChannel.Online, 'parking-fee/index'],
  [CouponType.Balance, ConsumeChannel.Online, 'my-balance-coupons/index'],
  [CouponType.Cash, ConsumeChannel.OnlineAndOffline, 'coupons-center/index?couponSource=ONLINE'],
  [CouponType.Cash, ConsumeChannel.Online, 'search-result/index?couponRuleId=7'],
])('a %s coupon for %s is used at %s', (couponType, consumeChannel, url) => {
  expect(getCouponUrl({ id: 7, couponType, consumeChannel })).toContain(url)
})

test('only the picture of a chance leads to a game', () => {
  const item = { id: 1, type: AwardType.Activity, activity: { id: 5, type: ActivityType.Wheeldraw } }
  expect(getGameUrl(item)).toBe('/subpackages/wheel-draw/pages/detail/index?id=5&isPaymengReward=true')
  expect(getGameUrl({ ...item, type: AwardType.Coupon })).toBeUndefined()
})

test('a coupon shows the days of its period, and no day for an open end', () => {
  const consumeEffectivePeriodRule = { period: { startTime: '2024-01-05 00:00:00', endTime: null } }
  const { period } = getCouponProps({ id: 1, type: AwardType.Coupon, consumeEffectivePeriodRule })
  expect(period).toMatchObject({ startDate: '2024.01.05', endDate: null })
})
