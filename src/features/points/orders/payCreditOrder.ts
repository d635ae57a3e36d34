import { checkOutcomeKnown, isCharged } from '@/features/payment/charged'
import { countPaidOrder } from '@/features/payment/countPaidOrder'
import { type NavigateParams, PaidProductType } from '@/features/payment/navigateParams'
import { isSettled, payReceipt } from '@/features/payment/payReceipt'
import { payResultPage } from '@/features/payment/payResultPage'
import { rememberPayer } from '@/features/payment/rememberPayer'
import { weappPay } from '@/features/payment/weappPay'
import { appRouter } from '@/platform/navigation/appRouter'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { captureException } from '@/services/errorReporter'
import { getPaymentReceiptById } from '@/services/payment/payment'
import type { CreditShopOrderRecord } from '@/services/points/creditShopOrder'
import { getCurrentSubsite } from '@/store/selectors'

import { isGoodsOrder } from './creditOrderRules'

const orderType = 'CREDIT_ESHOP'

export function prepareResultPage(isPaid: boolean, query: NavigateParams) {
  if (isPaid) countPaidOrder({ ...query, orderType })
  return payResultPage(isPaid, query)
}

async function pay(order: CreditShopOrderRecord, navigateParams: NavigateParams) {
  const { orderId, orderNo, paymentReceiptId, payableAmount, toPayParam } = order
  if (!paymentReceiptId) {
    const paymentInfo = { orderType, orderId }
    await weappPay({ paymentInfo, orderNumber: orderNo, orderAmount: payableAmount ?? 0, toPayParam })
    return 'paid'
  }
  const checkPayer = rememberPayer()
  const { data: paymentReceipt } = await getPaymentReceiptById(paymentReceiptId)
  if (isSettled(paymentReceipt)) return 'paid'
  await checkPayer()
  return payReceipt({ toPayParam, paymentReceipt, navigateParams }, captureException)
}

/**
 * The work of an action that holds its page. Leads to the cashier or, through a payment, to the pay result. `onPaid`
 * hears when the order has been paid here.
 */
export async function payCreditOrder(order: CreditShopOrderRecord, onPaid: () => void) {
  if (!isCharged(order)) checkOutcomeKnown(order)
  const item = order.orderItems?.[0]
  const query: NavigateParams = {
    orderId: order.orderId,
    orderAmount: `¥${order.payableAmount ?? 0}`,
    orderNumber: order.orderNo,
    goodsId: item?.goodsId,
    productId: item?.productId,
    subsiteId: getCurrentSubsite()?.id,
    paymentType: 2,
    productType: isGoodsOrder(order) ? PaidProductType.Points : PaidProductType.CreditShop,
  }
  const outcome = await showLoadingWhile({ title: '提交中', mask: true }, () => pay(order, query)).catch(
    captureException,
  )
  if (outcome === 'cashier') return undefined
  const isPaid = outcome === 'paid'
  if (isPaid) onPaid()
  const result = prepareResultPage(isPaid, query)
  return () => appRouter.navigateTo(result)
}
