import { dayText, isRunning } from '../../clock'
import { countFrom, type SentId, withId } from '../../ids'
import { memberIds } from '../../member/memberIds'
import { sum } from '../../money'
import { refuse } from '../../wire'
import {
  type CardCollection,
  cardCollectionById,
  cardCollectionIds,
  type RuleType,
  sequencesOf,
} from './cardCollections'
import { helpRules, helps, helpsFor } from './helps'
import { purchasesOf } from './purchases'

export interface Card {
  id: number
  collectionId: number
  sequence: number
  holderId: number
  /** It has left its holder's hand, and waits for a friend to take it. */
  isSent?: boolean
}

/** What a member has done in one collection. */
interface Progress {
  drawn: number
  /** The chances that were used: by rule, and for a daily rule by day. */
  claimed: Record<string, number>
  gaveOn?: string
  /** Who came by the member's links before having bought anything. */
  invited: Set<number>
  isCombined?: boolean
  prizeId?: number
}

const cards: Card[] = []
const nextId = countFrom(86001)
const progresses = new Map<string, Progress>()

export function progressOf({ id }: CardCollection, memberId: number) {
  const progress = progresses.get(`${id} ${memberId}`) ?? { drawn: 0, claimed: {}, invited: new Set() }
  progresses.set(`${id} ${memberId}`, progress)
  return progress
}

export const handOf = ({ id }: CardCollection, memberId: number) =>
  cards.filter((card) => card.collectionId === id && card.holderId === memberId && !card.isSent)

export const cardById = (id: SentId) => withId(cards, id) ?? refuse(404, '卡片不存在', 404)

function deal(collectionId: number, holderId: number, sequence: number) {
  const card: Card = { id: nextId(), collectionId, sequence, holderId }
  cards.push(card)
  return card
}

export function checkRunning(collection: CardCollection) {
  if (!isRunning(collection)) refuse(400, Date.now() < collection.startsAt ? '活动未开始' : '活动已结束')
}

/** How far the member has come under each rule. A daily one is met by 1. */
export function countsOf(collection: CardCollection, memberId: number): Record<RuleType, number> {
  const { gaveOn, invited } = progressOf(collection, memberId)
  return {
    FIRST_ACCESS: 1,
    FIRST_GIVE: Number(gaveOn === dayText()),
    INVITE_HELP: helpsFor('CARD_COLLECTION', collection.id, memberId).length,
    INVITE_REGISTER: [...invited].filter((id) => purchasesOf(id, collection).length > 0).length,
    CONSUMPTION: sum(purchasesOf(memberId, collection).map(({ amount }) => amount)),
  }
}

const claimKeyOf = (type: RuleType) => (type.startsWith('FIRST_') ? `${type} ${dayText()}` : type)

export function chancesOf(collection: CardCollection, memberId: number, type: RuleType) {
  const count = countsOf(collection, memberId)[type]
  const met = collection.rules.filter((rule) => rule.type === type && count >= (rule.conditionValue ?? 1))
  const claimed = progressOf(collection, memberId).claimed[claimKeyOf(type)] ?? 0
  return Math.max(sum(met.map(({ rewardValue }) => rewardValue)) - claimed, 0)
}

/** Uses all chances of a rule. The pieces come in their order, round and round. */
export function drawCards(collection: CardCollection, memberId: number, type: RuleType) {
  checkRunning(collection)
  const chances = chancesOf(collection, memberId, type) || refuse(400, '暂无集卡机会')
  const progress = progressOf(collection, memberId)
  progress.claimed[claimKeyOf(type)] = (progress.claimed[claimKeyOf(type)] ?? 0) + chances
  return Array.from({ length: chances }, () =>
    deal(collection.id, memberId, (progress.drawn++ % sequencesOf(collection).length) + 1),
  )
}

helpRules.CARD_COLLECTION = ({ activityId }) => checkRunning(cardCollectionById(activityId))

const { linXia, guBei, suXiaoman, creator } = memberIds
const { pieces, whole } = cardCollectionIds

for (const sequence of [1, 1, 2, 3]) deal(pieces, linXia, sequence)
for (const sequence of [2, 3, 4, 5, 6, 7, 8, 9]) deal(whole, linXia, sequence)
for (const helperId of [suXiaoman, creator]) {
  helps.push({ kind: 'CARD_COLLECTION', activityId: pieces, sharerId: linXia, helperId })
}

/** The piece that 林夏 lacks, on its way from 顾北. */
export const giftedCard = Object.assign(deal(pieces, guBei, 4), { isSent: true })
