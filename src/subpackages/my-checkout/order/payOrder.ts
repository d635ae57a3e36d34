import Big from 'big.js'

import { MiniprogramCodeStatisticsType } from '@/common/enums/message'
import type { OrderTypeEnum } from '@/common/enums/order'
import { PayResultStatus } from '@/features/payment/navigateParams'
import { paymentUtil } from '@/features/payment/paymentUtil'
import { payResultPage } from '@/features/payment/payResultPage'
import { weappPay } from '@/features/payment/weappPay'
import { appRouter } from '@/platform/navigation/appRouter'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { captureException } from '@/services/errorReporter'
import { tryStatisticsMiniprogramCode } from '@/services/mall/codeStatistics'
import { getPaymentReceiptById } from '@/services/payment/payment'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { getState } from '@/store/store'

import { trackOrderPay, trackPayResult } from './orderTracking'
import { getNavigateParams, type PlacedOrder } from './placedOrder'

const loading = { title: '提交中', mask: true }

/**
 * Reads the order's receipt and leads on from it: to the cashier, or through a payment to its result. `onTried` hears
 * of it where anything was due.
 */
export async function payOrder(placed: PlacedOrder, onTried: () => void) {
  const { checkout, order } = placed
  const { orderId, orderNumber, toPayParam } = order
  const orderType = placed.orderType as OrderTypeEnum | undefined
  const { data: receipt } = await showLoadingWhile(loading, () =>
    getPaymentReceiptById(order.paymentReceiptId),
  )
  const navigateParams = getNavigateParams(placed, receipt, getState().subsite.entity?.id)

  function showResult(status: PayResultStatus) {
    const isPaid = status === PayResultStatus.Paid
    if (isPaid)
      tryStatisticsMiniprogramCode({ type: MiniprogramCodeStatisticsType.Order, orderId, orderType }).catch(
        captureException,
      )
    trackPayResult(placed, isPaid)
    return () => appRouter.redirectTo(payResultPage(status, navigateParams))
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

  async function openCashier() {
    await paymentUtil.initPaymemt(toPayParam)
    return paymentUtil.gotoCashierIfNeeded(navigateParams, receipt)
  }

  const { totalPayableAmount, totalPaidAmount } = receipt
  if (totalPayableAmount !== null && new Big(totalPayableAmount).eq(totalPaidAmount ?? 0))
    return showResult(PayResultStatus.Paid)
  if (toPayParam && (await showLoadingWhile(loading, openCashier))) return onTried()

  try {
    await (toPayParam ? paymentUtil.pay() : payNowByWechat())
  } catch (error) {
    requestErrorHandler(error)
    onTried()
    return showResult(PayResultStatus.Failed)
  }
  trackOrderPay(placed)
  onTried()
  return showResult(PayResultStatus.Paid)
}
