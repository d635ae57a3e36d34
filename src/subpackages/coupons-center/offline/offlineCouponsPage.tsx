import { withBasicPage } from '@/page-shell/withBasicPage'

import { forMembers } from '../forMembers'
import { CouponCenterOffline } from './CouponCenterOffline'

/** A page that holds nothing but the list. */
export function offlineCouponsPage({ isHistoryPage }: { isHistoryPage: boolean }) {
  const OfflineCoupons = () => <CouponCenterOffline isHistoryPage={isHistoryPage} />
  return withBasicPage()(forMembers(OfflineCoupons))
}
