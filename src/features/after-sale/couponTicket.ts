import type { CouponCardData } from '@/features/coupons/card/couponCardData'
import type { CouponDefinition } from '@/services/after-sale/afterSaleRecords'
import { getCouponRuleDetail } from '@/services/coupons/coupon'
import { orNothing } from '@/session/orNothing'

interface RuleDetail extends Pick<CouponCardData, 'couponRule' | 'couponValue' | 'consumeRule'> {
  pictureConfigs?: { url?: string | null }[] | null
}

/** A bought coupon, ready to be applied for. It travels in an address, so the rule's long texts stay behind. */
export function transformCouponToCouponTicket(
  { couponRule, couponValue, consumeRule, pictureConfigs }: RuleDetail,
  definition: CouponDefinition,
) {
  const { id, couponType, couponTypeName, consumeChannelDescription } = couponRule ?? {}
  const name = couponRule?.name ?? definition.name
  return {
    consumeRule,
    couponValue,
    id,
    title: name,
    couponType,
    couponValueType: couponValue?.type,
    consumeChannelDescription,
    consumeRuleCondition: consumeRule?.condition,
    conditionLowerValue: consumeRule?.conditionLowerValue,
    definition,
    couponRule: { id, name, couponType, couponTypeName, consumeChannelDescription },
    pictureConfigs: pictureConfigs?.slice(0, 1),
  }
}

export type CouponTicket = Partial<ReturnType<typeof transformCouponToCouponTicket>> & {
  definition: CouponDefinition
}

/** The rule only describes the coupon, which can be handed back without it. */
export async function loadCouponTicket(definition: CouponDefinition): Promise<CouponTicket> {
  const rule = await orNothing(() => getCouponRuleDetail({ id: String(definition.id) }))
  return transformCouponToCouponTicket(rule?.data ?? {}, definition)
}
