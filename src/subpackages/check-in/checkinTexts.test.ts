import { CheckinAssetRewardsType, CheckinStatus, SubscribeStatus } from '@/common/enums/member'
import type { CheckinActivity, CheckinRewardRule } from '@/services/member/checkIn'

import { checkinTaskDescInfo, getSignTypeInfo, getTotalOrContinuousTips } from './checkinTexts'

const rule = (conditionValue: number, value: number, receivedReward = false): CheckinRewardRule => ({
  conditionValue,
  receivedReward,
  assetRewards: [{ type: CheckinAssetRewardsType.Point, value }],
})
const record = { todayCheckin: false, totalCount: 12, continuousCheckinCount: 3, checkinDateRecords: [] }
const activity = (more: Partial<CheckinActivity>): CheckinActivity => ({
  activityId: 1,
  status: CheckinStatus.Running,
  startTime: '',
  endTime: '',
  subscribeStatus: SubscribeStatus.Reminder,
  ...more,
})

test.each([
  [
    'both kinds of rules: the header counts days in a row, the hint names the next total',
    { totalCheckinRuleVos: [rule(10, 50, true), rule(20, 99)], continuonsCheckinRuleVos: [rule(7, 30)] },
    '连续',
    '再累计签8天，可获得 99积分',
  ],
  [
    'all totals reached',
    { totalCheckinRuleVos: [rule(10, 50, true)], continuonsCheckinRuleVos: [rule(7, 30)] },
    '连续',
    '再连续签4天，可获得 30积分',
  ],
  ['everything received', { totalCheckinRuleVos: [rule(10, 50, true)] }, '累计', undefined],
  ['a daily reward only', { daysRewardRuleVo: {} }, '', undefined],
])('%s', (_, rules, kind, tips) => {
  expect(getSignTypeInfo(activity(rules))).toBe(kind)
  expect(getTotalOrContinuousTips(activity(rules), record)).toBe(tips)
})

test('all rewards are told in order, and that a gap starts the count anew', () => {
  const rules = {
    daysRewardRuleVo: { assetRewards: [{ type: CheckinAssetRewardsType.Point, value: 5 }] },
    totalCheckinRuleVos: [rule(20, 99)],
    continuonsCheckinRuleVos: [rule(7, 30)],
  }
  expect(checkinTaskDescInfo(activity(rules))).toEqual([
    '每日签到可获得5积分',
    '累计签到20天，可获得 99积分',
    '连续签到7天，可获得 30积分',
    '断签重新开始计算',
  ])
})
