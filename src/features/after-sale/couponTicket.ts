import type { CouponCardData } from '@/features/coupons/card/couponCardData'
import type { CouponDefinition } from '@/services/after-sale/afterSaleRecords'
import { getCouponRuleDetail } from '@/services/coupons/coupon'

interface RuleDetail extends Pick<CouponCardData, 'couponRule' | 'couponValue' | 'consumeRule'> {
  pictureConfigs?: { url?: string | null }[] | null
}

/** A bought coupon, ready to be applied for. It travels in an address, so the rule's long texts stay behind. */
export function transformCouponToCouponTicket(
  { couponRule, couponValue, consumeRule, pictureConfigs }: RuleDetail,
  definition: CouponDefinition,
) {
  const { id, name, couponType, couponTypeName, consumeChannelDescription } = couponRule ?? {}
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

export async function loadCouponTicket(definition: CouponDefinition): Promise<CouponTicket> {
  const { data } = await getCouponRuleDetail({ id: String(definition.id) })
  return transformCouponToCouponTicket(data, definition)
}
