import { MiniprogramCodeStatisticsType } from '@/common/enums/message'
import { type NavigateParams, PaidProductType, PayResultStatus } from '@/features/payment/navigateParams'
import { payResultPage } from '@/features/payment/payResultPage'
import { captureException } from '@/services/errorReporter'
import { tryStatisticsMiniprogramCode } from '@/services/mall/codeStatistics'
import { getState } from '@/store/store'

type PaidOrder = Pick<
  NavigateParams,
  'orderId' | 'orderAmount' | 'orderNumber' | 'goodsId' | 'productId' | 'orderType'
>

/** Counts a paid order for the code that brought the member here, and gives the page of its result. */
export function concludePayment(isPaid: boolean, { orderType, ...order }: PaidOrder) {
  if (isPaid) {
    tryStatisticsMiniprogramCode({
      type: MiniprogramCodeStatisticsType.Order,
      orderId: order.orderId ?? undefined,
      orderType: orderType ?? undefined,
    }).catch(captureException)
  }
  return payResultPage(isPaid ? PayResultStatus.Paid : PayResultStatus.Failed, {
    ...order,
    subsiteId: getState().subsite.entity?.id,
    productType: PaidProductType.VirtualCoupon,
    orderType,
  })
}
