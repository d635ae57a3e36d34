import { ago, hours, minutes, type Moment } from '../../clock'
import { countFrom } from '../../ids'
import { levelOf } from '../../member/memberCardLevel'
import type { Member } from '../../member/members'
import { give } from '../../member/rewards'
import { refuse } from '../../wire'
import { buyChance, spendChance } from './chances'
import { executeStatusOf, type Game, type Prize } from './games'

export type DrawStatus = 'ISSUED' | 'UNISSUED' | 'FAILISSUED' | 'UNLOTTERY' | 'NONE'

export interface Draw {
  id: number
  gameId: number
  /** Missing for the winners who stand in the seeds. */
  memberId?: number
  mobile: string
  sequence: number
  prize: Prize
  status: DrawStatus
  at: Moment
  /** The lottery coupon that has paid for it. */
  couponId?: number
  /** It was there before the mall opened, and does not count in the order of the prizes. */
  isSeed?: boolean
}

/** The latest stands first. */
export const draws: Draw[] = []
const nextId = countFrom(1)

export const drawsOf = (game: Game, memberId: number) =>
  draws.filter((draw) => draw.gameId === game.id && draw.memberId === memberId)

export const winnersOf = (game: Game) =>
  draws.filter((draw) => draw.gameId === game.id && draw.prize.type !== 'NONE')

export const isBelowLevel = (game: Game, member: Member) => levelOf(member).id < (game.levelId ?? 0)

const statusRefusals = { NOT_STARTED: '活动未开始', COMPLETE: '活动已结束', SELL_OUT: '奖品已领光' }

/** Refuses whom the game's time, stock, malls or level keep out. */
export function checkPlaying(game: Game, member: Member, subsiteId: number) {
  const status = executeStatusOf(game)
  if (status !== 'STARTED') refuse(400, statusRefusals[status])
  if (!game.subsiteIds.includes(subsiteId)) refuse(400, '当前活动不适用您所在的门店')
  if (isBelowLevel(game, member)) refuse(400, '您的会员等级不符合参与条件')
}

function statusOf({ type, reward }: Prize): DrawStatus {
  if (type === 'NONE') return 'NONE'
  return reward ? 'ISSUED' : 'UNISSUED'
}

/** The member's next prize in the game's order is theirs. It checks nothing and spends no chance. */
export function drawNext(game: Game, member: Member, subsiteId: number, couponId?: number) {
  const turn = drawsOf(game, member.id).filter(({ isSeed }) => !isSeed).length
  const sequence = game.order?.[turn % game.order.length] ?? (turn % game.prizes.length) + 1
  const prize = game.prizes[sequence - 1] ?? refuse(400, '奖品已领光')
  if (prize.reward) give(member, prize.reward, subsiteId, `${game.name}中奖`)
  const { id: memberId, mobile } = member
  const status = statusOf(prize)
  const draw: Draw = {
    id: nextId(),
    gameId: game.id,
    memberId,
    mobile,
    sequence,
    prize,
    status,
    couponId,
    at: Date.now(),
  }
  draws.unshift(draw)
  return draw
}

/** A draw for one of the member's chances, or for points. */
export function play(game: Game, member: Member, subsiteId: number, usingPoint = false) {
  checkPlaying(game, member, subsiteId)
  if (usingPoint) buyChance(game, { memberId: member.id, subsiteId })
  spendChance(game, member.id)
  return drawNext(game, member, subsiteId)
}

function seedDraw(game: Game, prize: Prize, seed: Pick<Draw, 'mobile' | 'at'> & Partial<Draw>) {
  const sequence = game.prizes.indexOf(prize) + 1
  draws.push({
    id: nextId(),
    gameId: game.id,
    sequence,
    prize,
    status: statusOf(prize),
    isSeed: true,
    ...seed,
  })
}

/** Strangers who have won before. */
export function seedWinners(game: Game, count: number) {
  const won = game.prizes.filter(({ type }) => type !== 'NONE')
  for (let index = 0; index < count; index++) {
    const mobile = `1${[39, 86, 58, 77, 36][index % 5]}0000${1000 + ((game.id * 37 + index * 1733) % 9000)}`
    seedDraw(game, won[index % won.length]!, { mobile, at: ago(minutes(17 * (index + 1))) })
  }
}

/** A member's earlier draws, with every status among the first few. They reach no account. */
export function seedDraws(game: Game, { id: memberId, mobile }: Member, count: number) {
  const unusual: Record<number, DrawStatus> = { 1: 'FAILISSUED', 2: 'UNISSUED' }
  for (let index = 0; index < count; index++) {
    const prize = game.prizes[index % game.prizes.length]!
    const lost = index < game.prizes.length ? 'NONE' : 'UNLOTTERY'
    const status = prize.type === 'NONE' ? lost : (unusual[index] ?? statusOf(prize))
    const at = Math.min(game.endsAt, Date.now()) - hours(2 * (index + 1))
    seedDraw(game, prize, { memberId, mobile, status, at })
  }
}
