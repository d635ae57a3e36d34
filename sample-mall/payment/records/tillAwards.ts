import { couponRuleIds } from '../../coupons/records/couponRuleIds'
import { couponRuleById } from '../../coupons/records/couponRules'
import { issueCoupons } from '../../coupons/records/coupons'
import { type SentId, withId } from '../../ids'
import { tillAmountOf, tillReceiptsOf } from '../../receipts/records/tillReceipts'
import { refuse } from '../../wire'

/** A coupon for whoever spends so many yuan at once at a till of the second mall. */
export interface TillAward {
  id: number
  from: number
  ruleId: number
}

export const tillAwards: TillAward[] = [
  { id: 1, from: 100, ruleId: couponRuleIds.riverside },
  { id: 2, from: 100, ruleId: couponRuleIds.soldOut },
  { id: 3, from: 1000, ruleId: couponRuleIds.packageOfThree },
]

const received: { memberId: number; award: TillAward }[] = []

export function awardStatusOf(memberId: number, award: TillAward) {
  if (received.some((one) => one.memberId === memberId && one.award === award)) return 'AVAILABLE'
  const hasSpent = tillReceiptsOf(memberId).some(
    (receipt) => receipt.subsiteId === 2 && tillAmountOf(receipt) >= award.from,
  )
  if (!hasSpent) return 'NOT_REACH_STEP'
  return couponRuleById(award.ruleId).stock ? 'WAIT_FOR_RECEIVING' : 'WAIT_FOR_RECEIVING_BUT_EXCEED_LIMIT'
}

const obstacles = {
  AVAILABLE: '您已领取过该奖励',
  NOT_REACH_STEP: '您还未达到领取条件',
  WAIT_FOR_RECEIVING: undefined,
  WAIT_FOR_RECEIVING_BUT_EXCEED_LIMIT: '来晚了，奖励已被领完',
}

/** Gives the coupon, once. */
export function claimTillAward(memberId: number, id: SentId) {
  const award = withId(tillAwards, id) ?? refuse(404, '奖励不存在', 404)
  const obstacle = obstacles[awardStatusOf(memberId, award)]
  if (obstacle) refuse(18041, obstacle)
  received.push({ memberId, award })
  issueCoupons(memberId, award.ruleId)
}
