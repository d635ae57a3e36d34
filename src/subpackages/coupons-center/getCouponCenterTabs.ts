import { type CouponRuleMode, CouponRuleSource } from '@/common/enums/coupon'
import {
  defaultMemberCouponSetting,
  getSubsiteMemberCouponSetting,
} from '@/services/coupons/memberCouponSetting'

interface CouponCenterTabs {
  couponSources: CouponRuleSource[]
  couponModes: CouponRuleMode[]
  /** None in a mall that offers no source. */
  firstSource?: CouponRuleSource
}

export const usualTabs: CouponCenterTabs = {
  couponSources: defaultMemberCouponSetting.couponSources,
  couponModes: defaultMemberCouponSetting.couponModes,
  firstSource: CouponRuleSource.Online,
}

/** What the current mall offers. A source that is asked for opens first, if it is among them. */
export async function getCouponCenterTabs(askedFor?: string): Promise<CouponCenterTabs> {
  const { couponSources, couponModes, couponCenterDefaultSource } = await getSubsiteMemberCouponSetting()
  const offered = (wanted?: string) => couponSources.find((source) => source === wanted)
  return {
    couponSources,
    couponModes,
    firstSource: offered(askedFor) ?? offered(couponCenterDefaultSource) ?? couponSources[0],
  }
}
