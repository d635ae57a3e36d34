import { pageUrl } from '@/platform/navigation/url'
import { getPayResultPathByTenant } from '@/store/tenant'

import { type PayResultQuery, PayResultStatus } from './navigateParams'

/** What a payment tells its result page in memory. In an address, anybody could claim it. */
export interface PayResultRecord {
  isPaid: boolean
}

/**
 * The result page of a payment that has just ended:
 *
 *     appRouter.redirectTo(payResultPage(true, navigateParams))
 */
export function payResultPage(isPaid: boolean, query: PayResultQuery) {
  const record: PayResultRecord = { isPaid }
  const status = isPaid ? PayResultStatus.Paid : PayResultStatus.Failed
  return { url: pageUrl(getPayResultPathByTenant(), { ...query, status }), record }
}
