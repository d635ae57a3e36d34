import { RewardType } from '@/common/enums/campaign'
import { AvailableTimesType, CardsAreaSpecs, ExchangeMode } from '@/common/enums/game'
import { noChances } from '@/features/games/useChances'

import { dealCards, revealOthers } from './cards'
import { obstacleOf, surplusOf } from './flipCardRules'

test.each([
  [CardsAreaSpecs.Layout13, 3],
  [CardsAreaSpecs.Layout23, 6],
  [CardsAreaSpecs.Layout33, 9],
  ['LAYOUT44' as CardsAreaSpecs, 9],
  [null, 9],
])('the layout %p has %i different cards', (specs, count) => {
  expect(new Set(dealCards(specs).map(({ id }) => id)).size).toBe(count)
})

/** One letter a prize; "-" is the blank. */
const rewardOf = (pictrueUrl: string) => ({
  pictrueUrl,
  rewardType: pictrueUrl === '-' ? RewardType.None : RewardType.Point,
})

test.each([
  ['ABCD-', CardsAreaSpecs.Layout33, /^-----BCD$/],
  ['ABCD', CardsAreaSpecs.Layout33, /^AAAAABCD$/],
  ['', CardsAreaSpecs.Layout13, /^AA$/],
  ['ABCD-', CardsAreaSpecs.Layout13, /^(BC|BD|CD)$/],
])('of the prizes %p, A is drawn on %s: the other cards show %p', (letters, specs, others) => {
  const cards = dealCards(specs)
  const drawn = { ...cards[1]!, ...rewardOf('A') }
  const revealed = revealOthers(cards, drawn, [...letters].map(rewardOf))
  expect(revealed.map(({ id }) => id)).toEqual(cards.map(({ id }) => id))
  expect(revealed.splice(1, 1)).toEqual([drawn])
  expect(
    revealed
      .map(({ pictrueUrl }) => pictrueUrl)
      .toSorted()
      .join(''),
  ).toMatch(others)
})

const exchangeConditions = [{ exchangeMode: ExchangeMode.PointConsume, consumeValue: 50 }]

// prettier-ignore
test.each([
  ['NOT_STARTED', [2, 0, 0], '今日还剩0次翻牌机会', '活动将于3月5日 09:07开始，敬请期待'],
  ['COMPLETE', [2, 0, 0], '今日还剩0次翻牌机会', '活动已结束！'],
  ['SELL_OUT', [2, 0, 0], '今日还剩0次翻牌机会', undefined],
  ['STARTED', [2, 1, 1], '今日剩余2次翻牌机会', undefined],
  ['STARTED', [0, 2, 1], '50积分兑换1次', '翻牌次数不足，快去分享吧'],
  ['STARTED', [0, 0, 1], '50积分兑换1次', '翻牌次数不足，快去使用积分兑换吧'],
  ['STARTED', [0, 0, 0], '今日剩余0次翻牌机会', '翻牌次数不足'],
  ['STARTED', [0, -1, 0], '今日剩余0次翻牌机会', undefined],
])('%s with the chances %j reads %p, and a tap hears %p', (executeStatus, [free = 0, shared = 0, bought = 0], line, obstacle) => {
  const game = { executeStatus, startTime: '2024-03-05 09:07:00', exchangeConditions }
  const chances = {
    ...noChances,
    availableTimesType: AvailableTimesType.EveryoneDaily,
    availableTimes: free,
    shareAvailableTimes: shared,
    pointExchangeAvailableTimes: bought,
  }
  expect([surplusOf(game, chances).join(''), obstacleOf(game, chances)]).toEqual([line, obstacle])
})
