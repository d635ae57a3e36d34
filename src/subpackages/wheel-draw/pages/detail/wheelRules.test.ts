import { ActivitiesExecuteStatus as Status, AvailableTimesType, ExchangeMode } from '@/common/enums/game'
import { noChances } from '@/features/games/useChances'

import { getLuckDeg } from './getLuckDeg'
import { getTip, obstacleOf, picturesOf } from './wheelRules'

const chances = (availableTimes: number, shareAvailableTimes = 0, pointExchangeAvailableTimes = 0) => ({
  ...noChances,
  availableTimes,
  shareAvailableTimes,
  pointExchangeAvailableTimes,
})

test.each([
  [3, 8, 258, 281],
  [1, 7, 347, 372],
  [6, 6, 45, 74],
])('segment %i of %i stops between %i and %i degrees', (sequence, segments, least, most) => {
  expect(getLuckDeg(sequence, segments, 7, 0)).toEqual({ luckDeg: least, totalLuckDeg: 2520 + least })
  expect(getLuckDeg(sequence, segments, 7, 0.9999).luckDeg).toBe(most)
})

test.each([
  [Status.NotStarted, chances(0, 1), '活动将于3月5日 09:07开始，敬请期待'],
  [Status.Complete, chances(0, 1), '活动已结束！'],
  [Status.SellOut, chances(1), '活动太火爆啦，奖品已领光，更多活动敬请期待'],
  [Status.SellOut, chances(0, 1), '抽奖次数不足，快去分享吧'],
  [Status.Started, chances(0, 2, 1), '抽奖次数不足，快去分享吧'],
  [Status.Started, chances(1, 2), undefined],
  [Status.Started, chances(0), undefined],
])('a tap on a wheel that is %s, with %j, is told: %s', (executeStatus, times, told) => {
  expect(obstacleOf({ executeStatus, startTime: '2031-03-05 09:07:00' }, times)).toBe(told)
})

const price = [
  { exchangeMode: ExchangeMode.Share, consumeValue: 1 },
  { exchangeMode: ExchangeMode.PointConsume, consumeValue: 100 },
]

test.each([
  [{}, { ...chances(3), availableTimesType: AvailableTimesType.EveryoneDaily }, '今日剩余抽奖次数：3'],
  [{}, chances(0), '剩余抽奖次数：0'],
  [{}, chances(0, 0, 1), '30积分兑换1次'],
  [{ exchangeConditions: price }, chances(0, 0, 1), '100积分兑换1次'],
  [{ executeStatus: Status.SellOut }, chances(2), '剩余抽奖次数：0'],
  [{ executeStatus: Status.Complete }, chances(0, 0, 1), '剩余抽奖次数：0'],
])('the tip of %j with %j reads %s', (activity, times, tip) => {
  expect(getTip({ executeStatus: Status.Started, lottery: { point: 30 }, ...activity }, times)).toBe(tip)
})

test.each([
  ['{"wheelPicture":{"url":"chosen"}}', 'chosen'],
  ['{}', undefined],
  ['{broken', 'own'],
  ['null', 'own'],
  ['7', 'own'],
  [null, 'own'],
])('the page configuration %s gives the wheel %s', (pageConfig, url) => {
  const pageShow = { wheelPicture: { url: 'own' } }
  expect(
    picturesOf({ executeStatus: Status.Started, pageShow, lottery: { pageConfig } }).wheelPicture?.url,
  ).toBe(url)
})
