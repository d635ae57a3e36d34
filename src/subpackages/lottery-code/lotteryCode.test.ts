import {
  ActivitiesExecuteStatus as Execute,
  DrawStatus,
  LotteryExecuteStatus,
  LotteryStatus,
} from '@/common/enums/game'

import { ActivityStatus, activityStatusOf, resultOf } from './activityStatus'
import { describeShare, earningOf } from './sharing'

const codes = (...draws: DrawStatus[]) =>
  draws.map((drawStatus, index) => ({ code: String(index), drawStatus }))
const [lost, won] = [DrawStatus.NotRewarded, DrawStatus.Rewarded]

test.each([
  [Execute.SellOut, LotteryStatus.NotRewarded, true, [], ActivityStatus.NotStarted],
  [Execute.Started, LotteryStatus.NotRewarded, false, [], ActivityStatus.NotParticipate],
  [Execute.Started, LotteryStatus.NotRewarded, true, [], ActivityStatus.Participate],
  [Execute.Complete, LotteryStatus.NotRewarded, true, [won], ActivityStatus.Complete],
  [Execute.Complete, LotteryStatus.Rewarded, true, [DrawStatus.None], ActivityStatus.Complete],
  [Execute.Complete, LotteryStatus.Rewarded, true, [lost], ActivityStatus.NotRewarded],
  [Execute.Complete, LotteryStatus.Rewarded, false, [lost, won], ActivityStatus.Rewarded],
])('%s, draw %s, taken part %s, codes %j: %s', (executeStatus, lotteryStatus, hasJoined, draws, status) => {
  expect(activityStatusOf({ executeStatus, lotteryStatus }, hasJoined, codes(...draws))).toBe(status)
})

test.each([
  [DrawStatus.None, LotteryExecuteStatus.Received, undefined],
  [lost, LotteryExecuteStatus.Received, '已兑换'],
  [won, LotteryExecuteStatus.Refunded, '已中奖'],
  [lost, null, '未中奖'],
  [null, null, undefined],
  ['ANNULLED' as DrawStatus, null, undefined],
])('a code that is %s and %s reads %s', (drawStatus, executeStatus, text) => {
  expect(resultOf({ drawStatus, executeStatus })).toBe(text)
})

test.each([
  [{ shareAvailableTimes: 2, awardAvailableTimes: 3 }, '快来', {}],
  [
    { shareAvailableTimes: 0, awardAvailableTimes: 1 },
    '帮我',
    { memberId: 7, avatar: '', nickname: 'A&B', shareType: 'help' },
  ],
  [{ shareAvailableTimes: 0, awardAvailableTimes: null }, '', {}],
  [undefined, '', {}],
])('a share with the counts %j', (times, title, params) => {
  const activity = { shareContent: '快来', shareAssistContent: '帮我', reward: { picture: { url: 'prize' } } }
  expect(describeShare(activity, earningOf(times), { id: 7, nickName: 'A&B' })).toEqual({
    title,
    params,
    picture: 'prize',
  })
})
