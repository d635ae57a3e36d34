import { CouponRuleMode, CouponRuleSource } from '@/common/enums/coupon'
import { getState } from '@/store/store'

import { get } from '../client'

/** Which coupons a mall offers, and with which of them its coupon centre opens. */
export interface MemberCouponSetting {
  couponSources: CouponRuleSource[]
  couponModes: CouponRuleMode[]
  couponCenterDefaultSource: CouponRuleSource
  /** The malls for which the same holds. */
  subsites?: { id: number }[] | null
}

export const defaultMemberCouponSetting: MemberCouponSetting = {
  couponSources: [CouponRuleSource.Online],
  couponModes: [CouponRuleMode.GenerateCouponCode, CouponRuleMode.PrepareCouponCode],
  couponCenterDefaultSource: CouponRuleSource.Online,
  subsites: [],
}

let loaded: { subsiteId: number; setting: MemberCouponSetting | null } | undefined

const holdsFor = (subsiteId: number) =>
  loaded?.subsiteId === subsiteId || !!loaded?.setting?.subsites?.some(({ id }) => id === subsiteId)

/** The setting of the current mall. */
export async function getSubsiteMemberCouponSetting(): Promise<MemberCouponSetting> {
  const subsiteId = getState().subsite.entity?.id
  if (subsiteId === undefined) return defaultMemberCouponSetting
  if (!holdsFor(subsiteId)) {
    const { data } = await get('/WEB-API/public/member_coupon_settings/{subsiteId}', { subsiteId })
    if (data) {
      // A list that is left out is not known, and hides no coupons.
      data.couponSources ??= defaultMemberCouponSetting.couponSources
      data.couponModes ??= defaultMemberCouponSetting.couponModes
    }
    loaded = { subsiteId, setting: data }
  }
  return loaded?.setting || defaultMemberCouponSetting
}
