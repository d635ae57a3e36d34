import { CouponRuleSource } from '@/common/enums/coupon'
import { Empty } from '@/components/states/Empty'
import { useIsOurs } from '@/links/webPage'
import { BeginAt } from '@/page-shell/BeginAt'
import { pageUrl } from '@/platform/navigation/url'
import { getImageUrlByGlobal } from '@/store/theme'

/** For a coupon without an activity. A page that was opened by its address alone does not know the coupon. */
export const NoActivity = () =>
  useIsOurs() ? (
    <Empty picture={getImageUrlByGlobal('empty_ invoice.png')} label="抽奖活动不存在" />
  ) : (
    <BeginAt url={pageUrl('/subpackages/coupons-center/index', { couponSource: CouponRuleSource.Offline })} />
  )
