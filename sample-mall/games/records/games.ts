import { onDays, type Period, phaseOf } from '../../clock'
import { couponRuleById } from '../../coupons/records/couponRules'
import { type SentId, withId } from '../../ids'
import { type Reward, rewardCoupon } from '../../member/rewards'
import { pictureOf } from '../../pictures/addresses'
import { refuse } from '../../wire'

export type GameKind =
  | 'WHEEL_DRAW'
  | 'SCRATCH_CARD'
  | 'RED_PACKAGE_RAIN'
  | 'SLOT_MACHINE'
  | 'BLIND_BOX'
  | 'OPEN_BOX'
  | 'FLIP_CARD'

export interface Prize {
  name: string
  type: 'POINT' | 'GOLD' | 'EXPERIENCE' | 'COUPON' | 'CUSTOM' | 'GOODS' | 'NONE'
  /** The emoji that stands for it. */
  thing?: string
  picture?: string
  quantity: number
  tip?: string
  /** What reaches the winner's accounts. */
  reward?: Reward
  /** What a blind box holds. */
  productId?: number
}

const prize = (type: Prize['type'], name: string, thing: string, more: Partial<Prize> = {}): Prize => ({
  type,
  name,
  thing,
  picture: pictureOf('prize', { thing }),
  quantity: 1,
  tip: `恭喜获得${name}`,
  ...more,
})

export const prizes = {
  points: (points: number) => prize('POINT', `${points}积分`, '💎', { quantity: points, reward: { points } }),
  gold: (gold: number) => prize('GOLD', `${gold}枫叶币`, '🪙', { quantity: gold, reward: { gold } }),
  coupon(rule: Parameters<typeof rewardCoupon>[0], thing: string) {
    const coupon = rewardCoupon(rule)
    return prize('COUPON', couponRuleById(coupon.ruleId).name, thing, { reward: { coupons: [coupon] } })
  },
  /** It is handed over at the service desk, and until then it is not issued. */
  gift: (name: string, thing: string) =>
    prize('CUSTOM', name, thing, { tip: `恭喜获得${name}，请到服务台领取` }),
  nothing: () => prize('NONE', '谢谢参与', '🍀', { quantity: 0, tip: '差一点点，下次好运' }),
}

/** How many draws a member gets. */
export interface Allowance {
  free: number
  /** All three are counted anew each day. */
  daily?: boolean
  byShare?: number
  byPoints?: number
  /** In points, for one draw. */
  price?: number
}

export interface Game extends Period {
  id: number
  kind: GameKind
  name: string
  /** Rich text. */
  description?: string
  subsiteIds: number[]
  /** The first has the sequence 1. */
  prizes: Prize[]
  /** The sequences that each member draws, round and round. Without it, the prizes come as they are listed. */
  order?: number[]
  allowance: Allowance
  isSoldOut?: boolean
  /** The lowest card level that may play. */
  levelId?: number
  showsWinners?: boolean
}

export const games: Game[] = []

/** Unless it says otherwise, a game runs, in every mall, with three draws a day. */
export function addGame<More extends object>(
  seed: Pick<Game, 'id' | 'kind' | 'name' | 'prizes'> & Partial<Game> & More,
): Game & More {
  const game = {
    ...onDays(-3, 14),
    subsiteIds: [1, 2, 3],
    allowance: { free: 3, daily: true },
    showsWinners: true,
    ...seed,
  }
  games.push(game)
  return game
}

export function gameById(id: SentId, kind?: GameKind) {
  const game = withId(games, id)
  return game && (!kind || game.kind === kind) ? game : refuse(404, '活动不存在', 404)
}

export function executeStatusOf(game: Game) {
  const phase = phaseOf(game)
  if (phase === 'coming') return 'NOT_STARTED'
  if (phase === 'over') return 'COMPLETE'
  return game.isSoldOut ? 'SELL_OUT' : 'STARTED'
}
