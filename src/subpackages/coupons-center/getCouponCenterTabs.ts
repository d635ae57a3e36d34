import { type CouponRuleMode, CouponRuleSource } from '@/common/enums/coupon'
import {
  defaultMemberCouponSetting,
  getSubsiteMemberCouponSetting,
} from '@/services/coupons/memberCouponSetting'
import { getThirdCouponsShowHistory } from '@/services/coupons/thirdCoupon'

interface CouponCenterTabs {
  couponSources: CouponRuleSource[]
  couponModes: CouponRuleMode[]
  /** None in a mall that offers no source. */
  firstSource?: CouponRuleSource
  showHistoryOfflineCouponButton: boolean
}

export const usualTabs: CouponCenterTabs = {
  couponSources: defaultMemberCouponSetting.couponSources,
  couponModes: defaultMemberCouponSetting.couponModes,
  firstSource: CouponRuleSource.Online,
  showHistoryOfflineCouponButton: false,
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
    showHistoryOfflineCouponButton:
      couponSources.includes(CouponRuleSource.Offline) && !!(await getThirdCouponsShowHistory()).data,
  }
}
