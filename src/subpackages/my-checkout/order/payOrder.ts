import { countPaidOrder } from '@/features/payment/countPaidOrder'
import { isSettled, outcomeOf, payReceipt } from '@/features/payment/payReceipt'
import { payResultPage } from '@/features/payment/payResultPage'
import { rememberPayer } from '@/features/payment/rememberPayer'
import { weappPay } from '@/features/payment/weappPay'
import { appRouter } from '@/platform/navigation/appRouter'
import { getPaymentReceiptById } from '@/services/payment/payment'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { getState } from '@/store/store'

import { trackOrderPay, trackPayResult } from './orderTracking'
import { getNavigateParams, type PlacedOrder } from './placedOrder'

/**
 * Reads the order's receipt and leads on from it: to the cashier, or through a payment to its result. `onTried` hears
 * of it where anything was due.
 */
export async function payOrder(placed: PlacedOrder, onTried: () => void) {
  const { checkout, order, orderType } = placed
  const { orderId, orderNumber, toPayParam } = order
  const checkPayer = rememberPayer()
  const { data: paymentReceipt } = await getPaymentReceiptById(order.paymentReceiptId)
  const navigateParams = getNavigateParams(placed, paymentReceipt, getState().subsite.entity?.id)

  function showResult(isPaid: boolean) {
    if (isPaid) countPaidOrder(navigateParams)
    trackPayResult(placed, isPaid)
    return () => appRouter.redirectTo(payResultPage(isPaid, navigateParams))
  }

  /** Without payment parameters, only the mini program can take the money: it goes by the receipt. */
  const payNowByWechat = () =>
    weappPay({
      paymentInfo: { orderId, orderType },
      orderNumber,
      orderAmount: navigateParams.orderAmount,
      orderPoint: checkout.pointDeductionInfo?.totalActualUsePoint ?? 0,
      paymentReceiptId: paymentReceipt.id,
    })

  if (isSettled(paymentReceipt)) return showResult(true)
  await checkPayer()
  const outcome = toPayParam
    ? await payReceipt({ toPayParam, paymentReceipt, navigateParams }, requestErrorHandler)
    : await outcomeOf(payNowByWechat(), requestErrorHandler)
  if (outcome === 'paid') trackOrderPay(placed)
  onTried()
  return outcome === 'cashier' ? undefined : showResult(outcome === 'paid')
}
