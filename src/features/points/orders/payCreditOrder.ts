import { MiniprogramCodeStatisticsType } from '@/common/enums/message'
import { PaidType } from '@/common/enums/payment'
import { type NavigateParams, PaidProductType, PayResultStatus } from '@/features/payment/navigateParams'
import { paymentUtil } from '@/features/payment/paymentUtil'
import { payResultPage } from '@/features/payment/payResultPage'
import { weappPay } from '@/features/payment/weappPay'
import { appRouter } from '@/platform/navigation/appRouter'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { captureException } from '@/services/errorReporter'
import { tryStatisticsMiniprogramCode } from '@/services/mall/codeStatistics'
import { getPaymentReceiptById } from '@/services/payment/payment'
import type { CreditShopOrderRecord } from '@/services/points/creditShopOrder'
import { getCurrentSubsite } from '@/store/selectors'

import { isGoodsOrder } from './creditOrderRules'

const ORDER_TYPE = 'CREDIT_ESHOP'

/** A paid order counts for the code by which the app was opened. */
export function prepareResultPage(status: PayResultStatus, query: NavigateParams) {
  if (status === PayResultStatus.Paid) {
    const order = {
      type: MiniprogramCodeStatisticsType.Order,
      orderId: query.orderId ?? '',
      orderType: ORDER_TYPE,
    }
    tryStatisticsMiniprogramCode(order).catch(captureException)
  }
  return payResultPage(status, query)
}

/** Gives no status where the cashier has taken over. */
async function pay(order: CreditShopOrderRecord, query: NavigateParams) {
  const { orderId, orderNo, paymentReceiptId, payableAmount, toPayParam } = order
  if (paymentReceiptId) {
    const [{ data: receipt }] = await Promise.all([
      getPaymentReceiptById(paymentReceiptId),
      paymentUtil.initPaymemt(toPayParam),
    ])
    // A payment that was told as failed may have gone through all the same.
    if (receipt.paidType === PaidType.Paid) return PayResultStatus.Paid
    if (await paymentUtil.gotoCashierIfNeeded(query, receipt)) return undefined
    await paymentUtil.pay()
  } else {
    const paymentInfo = { orderType: ORDER_TYPE, orderId }
    await weappPay({ paymentInfo, orderNumber: orderNo, orderAmount: payableAmount ?? 0, toPayParam })
  }
  return PayResultStatus.Paid
}

/**
 * The work of an action that holds its page. Leads to the cashier or, through a payment, to the pay result. `onPaid`
 * hears when the order has been paid here.
 */
export async function payCreditOrder(order: CreditShopOrderRecord, onPaid: () => void) {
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
  const status = await showLoadingWhile({ title: '提交中', mask: true }, () => pay(order, query)).catch(
    (error) => {
      captureException(error)
      return PayResultStatus.Failed
    },
  )
  if (!status) return undefined
  if (status === PayResultStatus.Paid) onPaid()
  const result = prepareResultPage(status, query)
  return () => appRouter.navigateTo(result)
}
