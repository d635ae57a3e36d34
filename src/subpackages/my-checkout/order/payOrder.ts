import Big from 'big.js'

import { MiniprogramCodeStatisticsType } from '@/common/enums/message'
import type { OrderTypeEnum } from '@/common/enums/order'
import { PayResultStatus } from '@/features/payment/navigateParams'
import { showPaymentFailure } from '@/features/payment/paymentFailure'
import { paymentUtil } from '@/features/payment/paymentUtil'
import { weappPay } from '@/features/payment/weappPay'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { captureException } from '@/services/errorReporter'
import { tryStatisticsMiniprogramCode } from '@/services/mall/codeStatistics'
import { getPaymentReceiptById } from '@/services/payment/payment'
import { getState } from '@/store/store'
import { getPayResultPathByTenant } from '@/store/tenant'

import { trackOrderPay, trackPayResult } from './orderTracking'
import { getNavigateParams, type PlacedOrder } from './placedOrder'

/**
 * Reads the order's receipt and leads on from it: to the cashier, or through a payment to its result. It tells whether
 * anything was due. A member who has left the page meanwhile is led nowhere: the order waits among the unpaid ones.
 */
export async function payOrder(placed: PlacedOrder, isShown: () => boolean) {
  const { checkout, order } = placed
  const { orderId, orderNumber, toPayParam } = order
  const orderType = placed.orderType as OrderTypeEnum | undefined
  const { data: receipt } = await getPaymentReceiptById(order.paymentReceiptId)
  const navigateParams = getNavigateParams(placed, receipt, getState().subsite.entity?.id)

  function showResult(status: PayResultStatus) {
    const isPaid = status === PayResultStatus.Paid
    if (isPaid)
      tryStatisticsMiniprogramCode({ type: MiniprogramCodeStatisticsType.Order, orderId, orderType }).catch(
        captureException,
      )
    trackPayResult(placed, isPaid)
    if (isShown())
      appRouter.redirectTo({ url: pageUrl(getPayResultPathByTenant(), { ...navigateParams, status }) })
  }

  /** Without payment parameters, only the mini program can take the money: it goes by the receipt. */
  const payNowByWechat = () =>
    weappPay({
      paymentInfo: { orderId, orderType },
      orderNumber,
      orderAmount: navigateParams.orderAmount,
      orderPoint: checkout.pointDeductionInfo?.totalActualUsePoint ?? 0,
      paymentReceiptId: receipt.id,
    })

  if (new Big(receipt.totalPayableAmount).eq(receipt.totalPaidAmount ?? 0)) {
    showResult(PayResultStatus.Paid)
    return false
  }
  if (toPayParam) await paymentUtil.initPaymemt(toPayParam)
  if (!isShown()) return true
  if (toPayParam && (await paymentUtil.gotoCashierIfNeeded(navigateParams, receipt))) return true

  try {
    await (toPayParam ? paymentUtil.pay() : payNowByWechat())
  } catch (error) {
    showPaymentFailure(error)
    captureException(error)
    showResult(PayResultStatus.Failed)
    return true
  }
  trackOrderPay(placed)
  showResult(PayResultStatus.Paid)
  return true
}
