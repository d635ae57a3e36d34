import { timeText } from '../clock'
import { couponRuleIds } from '../coupons/records/couponRuleIds'
import { couponRuleById } from '../coupons/records/couponRules'
import { issueCoupons, validityOf } from '../coupons/records/coupons'
import { credit } from '../points/records/ledger'
import { ifPresent } from '../wire'
import type { Member } from './members'

export interface RewardCoupon {
  ruleId: number
  quantity: number
}

export const rewardCoupon = (rule: keyof typeof couponRuleIds, quantity = 1): RewardCoupon => ({
  ruleId: couponRuleIds[rule],
  quantity,
})

export interface Reward {
  points?: number
  gold?: number
  /** Counts towards the next level. */
  experience?: number
  coupons?: RewardCoupon[]
}

/** What a new member starts with. */
export const welcome = { points: 100, coupons: [rewardCoupon('newcomer'), rewardCoupon('parkingTwoHours')] }

/** From now on it is the member's. The points are those of one mall, and the ledger tells the reason. */
export function give(member: Member, reward: Reward, subsiteId: number, reason: string) {
  const { points = 0, gold = 0, experience = 0, coupons = [] } = reward
  const owner = { memberId: member.id, subsiteId }
  credit(owner, 'points', points, reason)
  credit(owner, 'gold', gold, reason)
  member.experience += experience
  for (const { ruleId, quantity } of coupons) issueCoupons(member.id, ruleId, quantity)
}

/** A coupon as campaigns tell of it. */
export function describeRewardCoupon({ ruleId, quantity }: RewardCoupon) {
  const rule = couponRuleById(ruleId)
  const { startsAt, endsAt } = validityOf(rule)
  return {
    name: rule.name,
    coupon_type: rule.type,
    coupon_value: rule.value,
    coupon_value_type: rule.valueType,
    used_lowest_limit_type: rule.condition?.type ?? 'NOCONDITION',
    used_lowest_limit_value: rule.condition?.value ?? 0,
    quantity,
    start_time: timeText(startsAt),
    end_time: ifPresent(endsAt, timeText),
  }
}

/** How the app is told of a reward. */
export const describeReward = ({ points, experience, coupons = [] }: Reward) => ({
  asset_rewards: [
    ...(points ? [{ type: 'POINT', value: points }] : []),
    ...(experience ? [{ type: 'EXPERIENCE', value: experience }] : []),
  ],
  coupon_rewards: coupons.map(describeRewardCoupon),
})
