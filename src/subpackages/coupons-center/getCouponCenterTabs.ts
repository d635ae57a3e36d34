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
  const setting = await getSubsiteMemberCouponSetting()
  const couponSources = setting.couponSources ?? []
  const offered = (wanted?: string) => couponSources.find((source) => source === wanted)
  return {
    couponSources,
    couponModes: setting.couponModes ?? [],
    firstSource: offered(askedFor) ?? offered(setting.couponCenterDefaultSource) ?? couponSources[0],
  }
}
