import { ago, dayText, hours, type Moment, onDays, type Period } from '../../clock'
import { type SentId, withId } from '../../ids'
import { memberIds } from '../../member/memberIds'
import { type RewardCoupon, rewardCoupon } from '../../member/rewards'
import { sum } from '../../money'
import { orderNumberOf } from '../../orders/records/order'
import { refuse } from '../../wire'
import { purchasesOf } from './purchases'

export interface StampReward {
  id: number
  coupon: RewardCoupon
  thing?: string
  cost: number
  stock: number
}

export interface StampCard extends Period {
  id: number
  name: string
  /** The yuan that earn a stamp: once a purchase, or for each time that they are full. */
  amount: number
  isPerFull?: boolean
  limitEveryDay?: number
  limit?: number
  /** The places on the card. Without it, the card grows. */
  goal?: number
  levels?: string[]
  subsiteIds: number[]
  rewards: StampReward[]
}

/** Stamps earned, or below 0 spent. */
export interface StampEntry {
  at: Moment
  count: number
  subsiteId: number
  number?: string
  amount?: number
  rewardName?: string
}

export const stampCardIds = { running: 871, short: 872, coming: 873, ended: 874, otherMall: 875 }

// prettier-ignore
const offers: [Parameters<typeof rewardCoupon>[0], string?][] = [
  ['coffee', '☕'], ['parkingTwoHours', '🚗'], ['birthdayCake', '🎂'], ['afternoonTea', '🫖'],
  ['flowers', '💐'], ['dining', '🍜'], ['freight', '📦'], ['stackable'], ['long', '🛍️'],
]
const costs = [3, 2, 20, 8, 10, 5, 1, 2, 4]

/** The fourth is sold out. */
const rewardsOf = (length: number): StampReward[] =>
  Array.from({ length }, (_, index) => {
    const [rule, thing] = offers[index % offers.length]!
    const quantity = Math.floor(index / offers.length) + 1
    const cost = costs[index % costs.length]! * quantity
    return { id: index + 1, coupon: rewardCoupon(rule, quantity), thing, cost, stock: index === 3 ? 0 : 20 }
  })

const ids = stampCardIds
const everywhere = [1, 2, 3]

// prettier-ignore
const stampCards: StampCard[] = [
  { id: ids.running, name: '集枫叶换好礼', amount: 50, isPerFull: true, limitEveryDay: 5, limit: 40, levels: ['澜枫各级会员', '家庭卡会员'], subsiteIds: everywhere, rewards: rewardsOf(23), ...onDays(-30, 30) },
  { id: ids.short, name: '五杯换一杯', amount: 20, limitEveryDay: 2, goal: 5, subsiteIds: everywhere, rewards: rewardsOf(1), ...onDays(-3, 30) },
  { id: ids.coming, name: '新春集点', amount: 100, subsiteIds: everywhere, rewards: [], ...onDays(5, 30) },
  { id: ids.ended, name: '中秋集点', amount: 100, subsiteIds: everywhere, rewards: [], ...onDays(-60, -30) },
  { id: ids.otherMall, name: '滨江集点', amount: 100, subsiteIds: [2], rewards: rewardsOf(2), ...onDays(-3, 30) },
]

export const stampCardById = (id: SentId) => withId(stampCards, id) ?? refuse(404, '活动不存在', 404)

/** Purchases at the tills, and exchanges. */
export const stampEntries: (StampEntry & { cardId: number; memberId: number })[] = Array.from(
  { length: 12 },
  (_, index) => {
    const at = ago(hours(50 * (index + 1)))
    return {
      cardId: ids.running,
      memberId: memberIds.linXia,
      at,
      count: 1,
      subsiteId: 1,
      number: orderNumberOf(87101 + index, at),
      amount: 52 + index * 3.5,
    }
  },
)

/** The seeded orders have earned their stamps already. */
const openedAt = Date.now()

/** The latest first. */
export function stampsOf(card: StampCard, memberId: number) {
  const entries: StampEntry[] = stampEntries.filter(
    (entry) => entry.cardId === card.id && entry.memberId === memberId,
  )
  for (const purchase of purchasesOf(memberId, { ...card, startsAt: Math.max(card.startsAt, openedAt) })) {
    const sameDay = entries.filter(({ at }) => dayText(at) === dayText(purchase.at))
    const count = Math.min(
      Math.floor(purchase.amount / card.amount),
      card.isPerFull ? Infinity : 1,
      (card.limitEveryDay ?? Infinity) - earnedIn(sameDay),
      (card.limit ?? Infinity) - earnedIn(entries),
    )
    if (count > 0 && card.subsiteIds.includes(purchase.subsiteId)) entries.push({ ...purchase, count })
  }
  return entries.sort((one, other) => other.at - one.at)
}

export const earnedIn = (entries: StampEntry[]) => sum(entries.map(({ count }) => Math.max(count, 0)))
export const leftOf = (entries: StampEntry[]) => sum(entries.map(({ count }) => count))
