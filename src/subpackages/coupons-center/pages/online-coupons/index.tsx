import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { LoadFailure } from '@/components/states/LoadFailure'
import { withBasicPage } from '@/page-shell/withBasicPage'
import {
  defaultMemberCouponSetting,
  getSubsiteMemberCouponSetting,
} from '@/services/coupons/memberCouponSetting'

import { forMembers } from '../../forMembers'
import { CouponCenterOnline } from '../../online/CouponCenterOnline'

async function getCouponModes() {
  const { couponModes } = await getSubsiteMemberCouponSetting()
  return couponModes?.length ? couponModes : defaultMemberCouponSetting.couponModes
}

/** The online coupons alone, whichever sources the mall offers. */
function MyOnlineCoupons() {
  const modes = useLoad(getCouponModes)
  useLoadingIndicator(modes.loading)
  if (modes.failed) return <LoadFailure error={modes.error} onRetry={modes.reload} />
  return modes.data ? <CouponCenterOnline couponModes={modes.data} /> : null
}

export default withBasicPage()(forMembers(MyOnlineCoupons))
