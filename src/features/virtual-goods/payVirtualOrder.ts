import { MiniprogramCodeStatisticsType } from '@/common/enums/message'
import { type NavigateParams, PaidProductType, PayResultStatus } from '@/features/payment/navigateParams'
import { pageUrl } from '@/platform/navigation/url'
import { captureException } from '@/services/errorReporter'
import { tryStatisticsMiniprogramCode } from '@/services/mall/codeStatistics'
import { getState } from '@/store/store'
import { getPayResultPathByTenant } from '@/store/tenant'

type PaidOrder = Pick<
  NavigateParams,
  'orderId' | 'orderAmount' | 'orderNumber' | 'goodsId' | 'productId' | 'orderType'
>

/** Counts a paid order for the code that brought the member here, and gives the address of its pay result. */
export function concludePayment(isPaid: boolean, { orderType, ...order }: PaidOrder) {
  if (isPaid) {
    tryStatisticsMiniprogramCode({
      type: MiniprogramCodeStatisticsType.Order,
      orderId: order.orderId ?? undefined,
      orderType: orderType ?? undefined,
    }).catch(captureException)
  }
  return pageUrl(getPayResultPathByTenant(), {
    status: isPaid ? PayResultStatus.Paid : PayResultStatus.Failed,
    ...order,
    subsiteId: getState().subsite.entity?.id,
    productType: PaidProductType.VirtualCoupon,
    orderType,
  })
}
