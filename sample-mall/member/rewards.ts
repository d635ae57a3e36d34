const year = new Date().getFullYear()

/** A coupon as campaigns give it. */
export interface RewardCoupon {
  name: string
  coupon_type: string
  coupon_value: number
  coupon_value_type: string
  used_lowest_limit_type: string
  used_lowest_limit_value: number
  quantity: number
  start_time: string
  end_time: string
}

export const rewardCoupon = (
  name: string,
  type: string,
  value: number,
  valueType: string,
  from = 0,
  quantity = 1,
): RewardCoupon => ({
  name,
  coupon_type: type,
  coupon_value: value,
  coupon_value_type: valueType,
  used_lowest_limit_type: from ? 'MONEY' : 'NOCONDITION',
  used_lowest_limit_value: from,
  quantity,
  start_time: `${year}-01-01 00:00:00`,
  end_time: `${year + 1}-12-31 23:59:59`,
})

export interface Reward {
  points?: number
  /** Counts towards the next level. */
  experience?: number
  coupons?: RewardCoupon[]
}

/** What a new member starts with. */
export const welcome = {
  points: 100,
  coupons: [
    rewardCoupon('新人代金券', 'CASH', 30, 'AMOUNT', 200),
    rewardCoupon('停车两小时', 'PARKING', 2, 'HOURS'),
  ],
}

interface Owner {
  points: number
  experience: number
  coupons: RewardCoupon[]
}

/** From now on it is the member's. */
export function give(member: Owner, { points = 0, experience = 0, coupons = [] }: Reward) {
  member.points += points
  member.experience += experience
  member.coupons.push(...coupons)
}

/** How the app is told of a reward. */
export const describeReward = ({ points, experience, coupons = [] }: Reward) => ({
  asset_rewards: [
    ...(points ? [{ type: 'POINT', value: points }] : []),
    ...(experience ? [{ type: 'EXPERIENCE', value: experience }] : []),
  ],
  coupon_rewards: coupons,
})
