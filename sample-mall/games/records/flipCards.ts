/*
 * Sets up the card-flipping games, one for each state a page may have to show. All share the same
 * six prizes and a daily allowance unless they say otherwise. Adding a game returns it, so that
 * seeded winners or a member's earlier draws can be attached at once.
 */
import { onDays } from '../../clock'
import { type SentId, withId } from '../../ids'
import { memberIds } from '../../member/memberIds'
import { memberById } from '../../member/members'
import { pictureOf } from '../../pictures/addresses'
import { refuse } from '../../wire'
import { seedDraws, seedWinners } from './draws'
import { flipCardIds } from './gameIds'
import { addGame, type Game, prizes } from './games'
import { rulesOf } from './seeds'

export interface FlipCard extends Game {
  /** Of three cards each. Without them, the game has no page configuration. */
  rows?: 1 | 2 | 3
}

const flipCards: FlipCard[] = []

export const flipCardById = (id: SentId) => withId(flipCards, id) ?? refuse(404, '活动不存在', 404)

/**
 * The usual prize picture is replaced by a card face that also bears the name. No game sets an
 * `order`, so a member draws these as listed, and the seventh draw starts again at the first.
 */
const faces = [
  prizes.points(88),
  prizes.nothing(),
  prizes.gift('澜枫广场十周年限定手工香薰蜡烛与永生花礼盒（含贺卡及礼袋）', '🕯️'),
  prizes.coupon('coffee', '☕'),
  prizes.gold(10),
  prizes.coupon('dining', '🍜'),
].map((prize) => ({ ...prize, picture: pictureOf('cardFace', { thing: prize.thing!, name: prize.name }) }))

function addFlipCard(id: number, name: string, more: Partial<FlipCard> = {}) {
  const game: FlipCard = addGame({
    id,
    kind: 'FLIP_CARD',
    name,
    description: rulesOf('每天可免费翻 2 次，分享给好友最多再得 2 次；每 150 积分可兑换 1 次，限 2 次。'),
    prizes: faces,
    allowance: { free: 2, daily: true, byShare: 2, byPoints: 2, price: 150 },
    rows: 3 as const,
    ...more,
  })
  flipCards.push(game)
  return game
}

seedWinners(addFlipCard(flipCardIds.running, '翻牌赢好礼'), 12)
addFlipCard(flipCardIds.coming, '新春翻牌', { ...onDays(5, 20), rows: 2 })
// Thirty draws go round the six prizes five times, two hours apart, back from the game's end.
seedDraws(addFlipCard(flipCardIds.ended, '中秋翻牌', onDays(-30, -10)), memberById(memberIds.linXia), 30)
seedWinners(addFlipCard(flipCardIds.soldOut, '爆款翻牌', { isSoldOut: true, rows: 1 }), 3)
addFlipCard(flipCardIds.levelBound, '尊享翻牌', { levelId: 4, rows: 1 })
addFlipCard(flipCardIds.otherMall, '滨江翻牌', { subsiteIds: [2], rows: 2, showsWinners: false })
// The allowance is replaced as a whole, not merged: one draw in all, with none for shares or
// points.
addFlipCard(flipCardIds.thin, '翻一翻', { rows: undefined, description: undefined, allowance: { free: 1 } })
