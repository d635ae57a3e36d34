import { days, dayText, type Moment, momentOf, phaseOf } from '../../clock'
import { countFrom, type SentId, withId } from '../../ids'
import { levelOf } from '../../member/memberCardLevel'
import type { Member } from '../../member/members'
import { refuse } from '../../wire'
import { issueBalanceCoupon } from './balanceCoupons'
import { type CouponRule, couponRuleById } from './couponRules'

/** One coupon in a member's hands. */
export interface Coupon {
  id: number
  number: string
  memberId: number
  rule: CouponRule
  receivedAt: Moment
  startsAt: Moment
  /** Without it, the coupon never expires. */
  endsAt?: Moment
  usedAt?: Moment
  /** Taken back, as when its purchase is refunded. */
  isVoid?: boolean
  /** The tills show the coupons of one package together. */
  packageName?: string
  /** Of a lottery coupon. Without them, no draw has been made. */
  drawsLeft?: number
  drawStatus?: 'NOT_STARTED' | 'ALREADY_REWARD' | 'NOT_REWARD' | 'EXIST_LOTTERY'
}

const coupons: Coupon[] = []
const nextId = countFrom(60_001)

export function couponStatusOf(coupon: Coupon) {
  if (coupon.isVoid) return 'INVALID'
  if (coupon.usedAt) return 'USED'
  return phaseOf(coupon) === 'over' ? 'EXPIRED' : 'ENABLED'
}

/** The latest first; without a status, all of them. */
export const couponsOf = (memberId: number, status?: ReturnType<typeof couponStatusOf>) =>
  coupons
    .filter((coupon) => coupon.memberId === memberId && (!status || couponStatusOf(coupon) === status))
    .sort((one, other) => other.receivedAt - one.receivedAt)

export const couponOf = (memberId: number, id: SentId) =>
  withId(couponsOf(memberId), id) ?? refuse(404, '优惠券不存在', 404)

/** The time in which a coupon counts that is received at a moment. */
export function validityOf({ validity }: CouponRule, at = Date.now()): Pick<Coupon, 'startsAt' | 'endsAt'> {
  if (typeof validity === 'object') return validity
  return {
    startsAt: momentOf(dayText(at)),
    endsAt: validity && momentOf(`${dayText(at + days(validity))} 23:59:59`),
  }
}

/** Gives coupons, and asks nothing. A package gives its contents; a balance rule gives balance coupons, which are not returned. */
export function issueCoupons(memberId: number, ruleId: number, quantity = 1, at = Date.now()): Coupon[] {
  const rule = couponRuleById(ruleId)
  if (rule.contents)
    return rule.contents.flatMap((part) => issueCoupons(memberId, part.ruleId, part.quantity * quantity, at))
  if (rule.type === 'BALANCE') {
    for (let count = 0; count < quantity; count++) issueBalanceCoupon(memberId, rule.value, at, rule.id)
    return []
  }
  const issued = Array.from({ length: quantity }, nextId).map((id) => ({
    id,
    number: `6600${String(id).padStart(8, '0')}`,
    memberId,
    rule,
    receivedAt: at,
    ...validityOf(rule, at),
  }))
  coupons.push(...issued)
  return issued
}

/** What members took themselves. Gifts and purchases don't count towards a limit. */
const claims: { memberId: number; ruleId: number }[] = []

export const claimCountOf = (memberId: number | undefined, ruleId: number) =>
  claims.filter((claim) => claim.memberId === memberId && claim.ruleId === ruleId).length

const obstacles = {
  notOffered: [17001, '该券不支持领取'],
  coming: [17002, '领取时间还没到'],
  over: [17003, '领取时间已结束'],
  limit: [17004, '已达到领取上限'],
  soldOut: [17005, '来晚了，券已被领完'],
  level: [17006, '您的会员等级不能领取该券'],
} as const

/** Why a member, or a visitor, cannot claim now. */
export function claimObstacleOf(rule: CouponRule, member?: Member): keyof typeof obstacles | undefined {
  if (!rule.claiming) return 'notOffered'
  const phase = phaseOf(rule.claiming)
  if (phase !== 'running') return phase
  if (claimCountOf(member?.id, rule.id) >= (rule.limit ?? Infinity)) return 'limit'
  if (rule.stock < 1) return 'soldOut'
  if (member && rule.levelIds && !rule.levelIds.includes(levelOf(member).id)) return 'level'
  return undefined
}

export function claimCoupon(member: Member, ruleId: SentId) {
  const rule = couponRuleById(ruleId)
  const obstacle = claimObstacleOf(rule, member)
  if (obstacle) refuse(obstacles[obstacle][0], obstacles[obstacle][1])
  rule.stock--
  claims.push({ memberId: member.id, ruleId: rule.id })
  return issueCoupons(member.id, rule.id)
}

/** The coupons of these ids, if each of them can be spent now. */
export function checkCoupons(memberId: number, ids: SentId[]) {
  const wanted = ids.map((id) => couponOf(memberId, id))
  const isUsable = (coupon: Coupon) => couponStatusOf(coupon) === 'ENABLED' && phaseOf(coupon) === 'running'
  if (new Set(wanted).size < wanted.length || !wanted.every(isUsable))
    refuse(17007, '优惠券已使用或不在有效期内')
  return wanted
}

/** All or none. */
export function spendCoupons(memberId: number, ids: SentId[]) {
  for (const coupon of checkCoupons(memberId, ids)) coupon.usedAt = Date.now()
}

export function refundCoupons(memberId: number, ids: SentId[]) {
  for (const id of ids) couponOf(memberId, id).usedAt = undefined
}
