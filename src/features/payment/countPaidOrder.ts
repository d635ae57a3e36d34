import { MiniprogramCodeStatisticsType } from '@/common/enums/message'
import { captureException } from '@/services/errorReporter'
import { tryStatisticsMiniprogramCode } from '@/services/mall/codeStatistics'

import type { NavigateParams } from './navigateParams'

/** A paid order counts for the code that brought the member into the app. */
export function countPaidOrder({ orderId, orderType }: Pick<NavigateParams, 'orderId' | 'orderType'>) {
  tryStatisticsMiniprogramCode({
    type: MiniprogramCodeStatisticsType.Order,
    orderId: orderId ?? undefined,
    orderType: orderType ?? undefined,
  }).catch(captureException)
}
