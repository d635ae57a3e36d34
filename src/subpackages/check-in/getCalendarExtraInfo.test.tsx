import { render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { CheckinAssetRewardsType, CheckinStatus, SubscribeStatus } from '@/common/enums/member'
import type { CheckinActivity, CheckinRecord, CheckinRewardRule } from '@/services/member/checkIn'
import { store } from '@/store/store'

import { getCalendarExtraInfo } from './getCalendarExtraInfo'

const points = { assetRewards: [{ type: CheckinAssetRewardsType.Point, value: 10 }] }
const rule = (conditionValue: number | string, receivedReward = false): CheckinRewardRule => ({
  conditionValue,
  receivedReward,
})
const activity = (more: Partial<CheckinActivity>): CheckinActivity => ({
  activityId: 1,
  status: CheckinStatus.Running,
  startTime: '2024-05-01 00:00:00',
  endTime: '2024-12-31 23:59:59',
  subscribeStatus: SubscribeStatus.Reminder,
  ...more,
})
const record = (more: Partial<CheckinRecord>): CheckinRecord => ({
  todayCheckin: false,
  totalCount: 8,
  continuousCheckinCount: 2,
  checkinDateRecords: [],
  ...more,
})

beforeEach(() => void jest.useFakeTimers({ now: new Date('2024-05-20T12:00:00+08:00') }))

/** "22 连签5天" */
function marksOf(...given: Parameters<typeof getCalendarExtraInfo>) {
  const { extraInfo = [], customDaysMap } = getCalendarExtraInfo(...given)
  return extraInfo
    .filter(({ value }) => customDaysMap?.has(value))
    .map(({ value, text }) => `${value.slice(8)} ${text}`)
}

test.each<[string, Partial<CheckinActivity>, Partial<CheckinRecord>, string[]]>([
  ['a rule, counting today', { continuonsCheckinRuleVos: [rule(5)] }, {}, ['22 连签5天']],
  [
    'the same rule after the check-in of today',
    { continuonsCheckinRuleVos: [rule('5')] },
    { todayCheckin: true, continuousCheckinCount: 3 },
    ['22 连签5天'],
  ],
  ['a rule that today reaches', { totalCheckinRuleVos: [rule(9)] }, {}, ['20 累计9天']],
  ['a reward that was received', { continuonsCheckinRuleVos: [rule(5, true)] }, {}, []],
  [
    'two rules on one day',
    { continuonsCheckinRuleVos: [rule(5)], totalCheckinRuleVos: [rule(11)] },
    {},
    ['22 连签5天'],
  ],
  [
    'a special day with a rule on it',
    { continuonsCheckinRuleVos: [rule(5)], specialDayRewardVos: [{ specialDayTime: '2024-05-22' }] },
    {},
    ['22 特殊奖'],
  ],
  [
    'special days before today, after the end and in another month',
    {
      endTime: '2024-05-25 23:59:59',
      specialDayRewardVos: ['2024-05-19', '2024-05-25', '2024-05-26', '2024-06-01'].map((specialDayTime) => ({
        specialDayTime,
      })),
    },
    {},
    ['25 特殊奖'],
  ],
  ['an activity that is over', { status: CheckinStatus.AlreadyEnd, totalCheckinRuleVos: [rule(9)] }, {}, []],
])('%s', (_, ofActivity, ofRecord, marks) => {
  expect(marksOf(activity(ofActivity), record(ofRecord))).toEqual(marks)
})

test('the other days keep their number and tell the daily reward', () => {
  const { extraInfo = [] } = getCalendarExtraInfo(
    activity({ daysRewardRuleVo: points, totalCheckinRuleVos: [rule(10)] }),
    record({ todayCheckin: true }),
  )
  expect(extraInfo.map(({ value }) => value.slice(8)).join()).toBe('21,22,23,24,25,26,27,28,29,30,31')
  render(<Provider store={store}>{extraInfo[0]?.customRender?.()}</Provider>)
  expect(screen.getByText('+10')).toBeTruthy()
})
