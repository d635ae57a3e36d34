import { ago, days, hours, type Moment } from '../../clock'
import { productById, shelfOf } from '../../goods/records/goods'
import { productIds } from '../../goods/records/productIds'
import { countFrom } from '../../ids'
import { memberIds } from '../../member/memberIds'
import { sum, times } from '../../money'
import { refuse } from '../../wire'

/** What a distributor earns on one order. */
export interface Commission {
  id: number
  distributorId: number
  status: 'NOT_WRITE_OFF' | 'WRITE_OFF' | 'CASH' | 'CANCLE'
  amount: number
  /** Settled, and past the time in which the buyer may still return the goods. */
  isDue: boolean
  purchase?: { productId: number; buyerId: number; paid: number; at: Moment }
}

/** A line of the account: what came in, or with a minus what went out. */
interface Movement {
  distributorId: number
  amount: number
  remark: string
  at: Moment
}

export const commissions: Commission[] = []
const movements: Movement[] = []

export const commissionsOf = (memberId: number) =>
  commissions.filter(({ distributorId }) => distributorId === memberId)

/** The newest first. */
export const movementsOf = (memberId: number) =>
  movements.filter(({ distributorId }) => distributorId === memberId).sort((one, other) => other.at - one.at)

export const commissionBalanceOf = (memberId: number) =>
  sum(movementsOf(memberId).map(({ amount }) => amount))

export const withdrawnBy = (memberId: number) =>
  sum(movementsOf(memberId).map(({ amount }) => Math.max(-amount, 0)))

export function payOut(distributorId: number, amount: number, remark: string, at = Date.now()) {
  if (amount > commissionBalanceOf(distributorId)) refuse(32004, '提现金额超过可提现余额')
  movements.push({ distributorId, amount: -amount, remark, at })
}

const nextId = countFrom(32001)
const buyers = [memberIds.guBei, memberIds.long, memberIds.linXia, memberIds.thin]
const sold = shelfOf(1).filter(({ product }) => product.id > 2000 && product.type === 'NORMAL')

function seed(
  status: Commission['status'],
  amount: number,
  { isDue = true, productId = 0, isThin = false } = {},
) {
  const place = commissions.length
  const distributorId = memberIds.creator
  const product = productById(productId || sold[(place * 7) % sold.length]!.product.id)
  const at = ago(days(isDue ? 9 + place : 2) + hours(place * 1.37))
  const purchase = {
    productId: product.id,
    buyerId: buyers[place % buyers.length]!,
    paid: times(amount, 20),
    at,
  }
  commissions.push({
    id: nextId(),
    distributorId,
    status,
    amount,
    isDue,
    purchase: isThin ? undefined : purchase,
  })
  if (isDue) movements.push({ distributorId, amount, remark: `佣金入账：${product.name}`, at: at + days(7) })
  if (status === 'CASH') payOut(distributorId, amount, '提现至微信', at + days(8))
}

seed('WRITE_OFF', 12.85)
seed('WRITE_OFF', 6.4, { isDue: false })
for (const amount of [5000.01, 5000, 0.5]) seed('WRITE_OFF', amount)
seed('WRITE_OFF', 19.9, { productId: productIds.long })
seed('WRITE_OFF', 3, { isThin: true })
for (let count = 1; count <= 18; count++) seed('WRITE_OFF', times(count, 1.45))
for (const amount of [29.95, 8.6, 4.2]) seed('CASH', amount)
for (const amount of [14.9, 2.6]) seed('NOT_WRITE_OFF', amount, { isDue: false })
seed('CANCLE', 9.95, { isDue: false })
