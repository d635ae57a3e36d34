import { RewardType } from '@/common/enums/campaign'
import {
  CardCollectionExecuteStatus,
  CardCollectionTimeRuleType as Rule,
  CardCollectionType,
} from '@/common/enums/cardCollection'
import type { CardCollection } from '@/services/campaigns/cardCollection'

import { CompositeButtonStatus, getButtonStatus, picturesOf, piecesOf } from './collection'
import { prizeRow } from './popups/prizeRow'
import { getCardCollectionStrategy } from './strategies'

const detail: CardCollection = {
  executeStatus: CardCollectionExecuteStatus.Started,
  type: CardCollectionType.CardPiece,
  collectionPuzzles: [
    { id: 11, sequence: 1 },
    { id: 12, sequence: 2 },
  ],
  collectionPictures: { ruleAreaButtonPicture: { path: 'own' }, sharePosterPicture: { path: 'poster' } },
}

test('cards find their piece by its sequence, and only a whole set can be combined', () => {
  const second = { sequence: 2, ids: [5, 6] }
  const pieces = piecesOf(detail, { collectionPuzzles: [second] })
  expect(pieces.map(({ ids }) => ids)).toEqual([[], [5, 6]])
  expect(getButtonStatus(detail, pieces)).toBe(CompositeButtonStatus.Uncollected)
  expect(getButtonStatus(detail, [])).toBe(CompositeButtonStatus.Uncollected)
  const all = piecesOf(detail, { collectionPuzzles: [second, { sequence: 1, ids: [7] }] })
  expect(getButtonStatus(detail, all)).toBe(CompositeButtonStatus.Collected)
})

test("a configuration gives all buttons the combine button's picture, unless it is no JSON", () => {
  const pageConfig = JSON.stringify({
    compositeButtonPicture: { path: 'new' },
    sharePosterPicture: { path: 'no' },
  })
  expect(picturesOf({ ...detail, pageConfig })).toMatchObject({
    ruleAreaButtonPicture: { path: 'new' },
    sharePosterPicture: { path: 'poster' },
  })
  expect(picturesOf({ ...detail, pageConfig: '<p>' })).toEqual(detail.collectionPictures)
})

test('the rules of one type are the steps of one strategy, which invites until there is a chance', () => {
  const rules = [3, 5].map((conditionValue) => ({ type: Rule.InviteHelp, conditionValue, rewardValue: 1 }))
  const [inviting, ...others] = getCardCollectionStrategy(
    [...rules, { type: 'NEW' as Rule, rewardValue: 1 }],
    { helpNum: 3 },
  )
  expect(others).toEqual([])
  expect(inviting?.errand?.share?.type).toBe('ACCESS_INVITE_HELP')
  expect(inviting?.progress?.steps).toEqual([
    { reward: '1次', condition: '邀请3人', status: true },
    { reward: '1次', condition: '邀请5人', status: false },
  ])
  expect(getCardCollectionStrategy(rules, { activityHelpTimes: 1 })).toMatchObject([
    { hasChance: true, errand: undefined },
  ])
})

test.each([
  [1000, { couldReceiveReward: true }, '奖品剩余999+份', '兑换'],
  ['0', { couldReceiveReward: true }, '奖品剩余0份', '已抢光'],
  [0, {}, '奖品剩余0份', '去集卡'],
  [999, { rewardId: 1 }, '奖品剩余999份', '已领取'],
  [5, { rewardId: 2, couldReceiveReward: true }, '奖品剩余5份', undefined],
])('a prize with the stock %j, for a member with %j', (stock, standing, stockText, offer) => {
  const prize = { id: 1, type: RewardType.Point, rewardValue: 50, stock }
  expect(prizeRow(prize, standing)).toMatchObject({ name: '50积分', stockText, offer })
})
