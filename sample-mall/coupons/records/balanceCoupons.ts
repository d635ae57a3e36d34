import { days, isRunning, type Moment, type Period } from '../../clock'
import { countFrom } from '../../ids'
import { minus, sum } from '../../money'
import { refuse } from '../../wire'
import { couponRuleIds } from './couponRuleIds'

/** A coupon that is spent bit by bit. */
export interface BalanceCoupon extends Period {
  id: number
  number: string
  memberId: number
  ruleId: number
  value: number
  /** The latest first. What is left is their sum. */
  history: { change: number; reason?: string; at: Moment }[]
}

const balanceCoupons: BalanceCoupon[] = []
const nextId = countFrom(8001)

export const leftOn = ({ history }: BalanceCoupon) => sum(history.map(({ change }) => change))

/** Also those that are spent or expired. */
export const balanceCouponsOf = (memberId: number) =>
  balanceCoupons.filter((coupon) => coupon.memberId === memberId)

/** In the order in which they are spent: what expires first goes first. */
export const usableBalanceCouponsOf = (memberId: number) =>
  balanceCouponsOf(memberId)
    .filter((coupon) => isRunning(coupon) && leftOn(coupon) > 0)
    .sort((one, other) => one.endsAt - other.endsAt)

export const couponBalanceOf = (memberId: number) => sum(usableBalanceCouponsOf(memberId).map(leftOn))

export function issueBalanceCoupon(
  memberId: number,
  value: number,
  at = Date.now(),
  ruleId = couponRuleIds.balance,
) {
  const id = nextId()
  const coupon: BalanceCoupon = {
    id,
    number: `7700${String(id).padStart(8, '0')}`,
    memberId,
    ruleId,
    value,
    startsAt: at,
    endsAt: at + days(365),
    history: [{ change: value, reason: '发放', at }],
  }
  balanceCoupons.push(coupon)
  return coupon
}

/** Shares an amount out over coupons, each up to its room. */
function book(
  coupons: BalanceCoupon[],
  amount: number,
  roomOf: (coupon: BalanceCoupon) => number,
  sign: number,
  reason: string,
) {
  let rest = amount
  for (const coupon of coupons) {
    const part = Math.min(rest, roomOf(coupon))
    if (part > 0) coupon.history.unshift({ change: sign * part, reason, at: Date.now() })
    rest = minus(rest, part)
  }
}

/** From the chosen coupons, in their order; without a choice, from all. */
export function spendCouponBalance(
  memberId: number,
  amount: number,
  reason = '订单支付',
  chosenIds?: number[],
) {
  const usable = usableBalanceCouponsOf(memberId)
  const coupons = chosenIds?.flatMap((id) => usable.filter((coupon) => coupon.id === id)) ?? usable
  if (amount > sum(coupons.map(leftOn))) refuse(17011, '余额券余额不足')
  book(coupons, amount, leftOn, -1, reason)
}

/** It goes back to the coupons that were spent last. */
export function refundCouponBalance(memberId: number, amount: number, reason = '订单退款') {
  const coupons = balanceCouponsOf(memberId).sort((one, other) => other.history[0]!.at - one.history[0]!.at)
  book(coupons, amount, (coupon) => minus(coupon.value, leftOn(coupon)), 1, reason)
}
