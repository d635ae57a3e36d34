import type { RewardCoupon } from '@/services/member/memberGift'

import { EventCoupon } from './EventCoupon'

/** A coupon that the member has earned. */
export function RewardTicket({ coupon }: { coupon: RewardCoupon }) {
  const { name, usedLowestLimitType, usedLowestLimitValue, ...ticket } = coupon
  return (
    <EventCoupon
      {...ticket}
      title={name}
      consumeRuleCondition={usedLowestLimitType}
      conditionLowerValue={usedLowestLimitValue}
    />
  )
}
