import { pageUrl, type QueryValues } from '@/platform/navigation/url'
import { getPayResultPathByTenant } from '@/store/tenant'

import type { PayResultStatus } from './navigateParams'

/** What a payment tells its result page in memory. In an address, anybody could claim it. */
export interface PayResultRecord {
  status: PayResultStatus
}

/**
 * The result page of a payment that has just ended:
 *
 *     appRouter.redirectTo(payResultPage(PayResultStatus.Paid, navigateParams))
 */
export function payResultPage<Query extends QueryValues<Query>>(status: PayResultStatus, query: Query) {
  const record: PayResultRecord = { status }
  return { url: pageUrl(getPayResultPathByTenant(), { ...query, status }), record }
}
