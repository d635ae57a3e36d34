import { onDays, type Period } from '../../clock'
import { type SentId, withId } from '../../ids'
import { type Reward, rewardCoupon } from '../../member/rewards'
import { pictureOf } from '../../pictures/addresses'
import type { Room } from '../../pictures/rooms'
import { refuse } from '../../wire'

export type RuleType = 'FIRST_ACCESS' | 'FIRST_GIVE' | 'INVITE_HELP' | 'INVITE_REGISTER' | 'CONSUMPTION'

export interface CardCollection extends Period {
  id: number
  name: string
  type: 'CARD_COLLECTION' | 'CARD_PIECE'
  /** Pieces in a row. */
  side: 2 | 3
  things: string
  room: Room
  subsiteIds: number[]
  description?: string
  rules: { type: RuleType; rewardValue: number; conditionValue?: number }[]
  prizes: { id: number; reward: Reward; stock: number }[]
}

export const cardCollectionIds = { pieces: 861, whole: 862, coming: 863, ended: 864, otherMall: 865 }

const steps = (type: RuleType, ...conditions: number[]) =>
  conditions.map((conditionValue, index) => ({ type, conditionValue, rewardValue: index + 1 }))

const collection = (
  seed: Pick<CardCollection, 'id' | 'name' | 'things' | 'room'> & Partial<CardCollection>,
): CardCollection => ({
  ...onDays(-6, 20),
  type: 'CARD_PIECE',
  side: 2,
  subsiteIds: [1, 2, 3],
  description: [
    '每天打卡、送卡、邀请好友或消费，都能获得集卡机会。',
    '多余的卡片可以送给好友，好友收下后不能撤回。',
    '',
    '集齐全部碎片即可合成，每位会员限兑换一份奖品，兑完即止。',
  ].join('\r\n'),
  rules: [
    { type: 'FIRST_ACCESS', rewardValue: 2 },
    { type: 'FIRST_GIVE', rewardValue: 1 },
    ...steps('INVITE_HELP', 1, 3, 5),
    ...steps('INVITE_REGISTER', 2, 5),
    ...steps('CONSUMPTION', 100, 2000, 5000),
  ],
  prizes: [
    { id: 1, reward: { points: 500 }, stock: 1200 },
    { id: 2, reward: { coupons: [rewardCoupon('afternoonTea')] }, stock: 18 },
    { id: 3, reward: { coupons: [rewardCoupon('parkingFree')] }, stock: 0 },
  ],
  ...seed,
})

const ids = cardCollectionIds

// prettier-ignore
const cardCollections = [
  collection({ id: ids.pieces, name: '拼出小熊礼', things: '🧸🎁🎂', room: 'cream' }),
  collection({ id: ids.whole, name: '集九宫好礼', things: '🎠🎈🍭', room: 'lilac', type: 'CARD_COLLECTION', side: 3 }),
  collection({ id: ids.coming, name: '新春集福卡', things: '🧧🏮🧨', room: 'peach', side: 3, ...onDays(5, 20), description: undefined, rules: [], prizes: [] }),
  collection({ id: ids.ended, name: '中秋集月饼', things: '🥮🐇🌕', room: 'night', ...onDays(-40, -20) }),
  collection({ id: ids.otherMall, name: '滨江集风景', things: '⛵🐚🌊', room: 'mist', subsiteIds: [2] }),
]

export const cardCollectionById = (id: SentId) =>
  withId(cardCollections, id) ?? refuse(404, '活动不存在', 404)

export const sequencesOf = ({ side }: CardCollection) =>
  Array.from({ length: side * side }, (_, index) => index + 1)

export const pictureOfPiece = ({ things, room, side }: CardCollection, piece: number) =>
  pictureOf('puzzle', { things, room, side, piece })
