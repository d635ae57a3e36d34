import { dayText } from '../../clock'
import { debit, type Owner } from '../../points/records/ledger'
import { refuse } from '../../wire'
import type { Game } from './games'

/** What a member has done in a game: today, where its allowance is a daily one. */
interface Account {
  /** Draws beyond the free ones, however they were earned. */
  earned: number
  spent: number
  shares: number
  bought: number
}

const accounts = new Map<string, Account>()

function accountOf(game: Game, memberId: number) {
  const key = [game.id, memberId, game.allowance.daily && dayText()].join()
  const account = accounts.get(key) ?? { earned: 0, spent: 0, shares: 0, bought: 0 }
  accounts.set(key, account)
  return account
}

export function chancesOf(game: Game, memberId: number) {
  const { free, daily, byShare = 0, byPoints = 0 } = game.allowance
  const { earned, spent, shares, bought } = accountOf(game, memberId)
  return {
    availableTimes: free + earned - spent,
    availableTimesType: daily ? 'EVERYONE_DAILY' : 'EVERYONE',
    shareAvailableTimes: byShare - shares,
    pointExchangeAvailableTimes: byPoints - bought,
  }
}

/** For a payment, a friend's help or whatever else earns draws. */
export function grantChances(game: Game, memberId: number, count = 1) {
  accountOf(game, memberId).earned += count
}

/** A share earns a draw for as long as the allowance has some. */
export function countShare(game: Game, memberId: number) {
  if (chancesOf(game, memberId).shareAvailableTimes <= 0) return
  accountOf(game, memberId).shares += 1
  grantChances(game, memberId)
}

export function buyChance(game: Game, owner: Owner) {
  if (chancesOf(game, owner.memberId).pointExchangeAvailableTimes <= 0) refuse(400, '积分兑换次数已用完')
  debit(owner, 'points', game.allowance.price ?? 0, `${game.name}抽奖`)
  accountOf(game, owner.memberId).bought += 1
  grantChances(game, owner.memberId)
}

export function spendChance(game: Game, memberId: number) {
  if (chancesOf(game, memberId).availableTimes <= 0) refuse(400, '抽奖次数已用完')
  accountOf(game, memberId).spent += 1
}
