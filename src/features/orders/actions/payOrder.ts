import { MiniprogramCodeStatisticsType } from '@/common/enums/message'
import { MenuContentOrderType } from '@/common/enums/order'
import { PaidType } from '@/common/enums/payment'
import { type NavigateParams, PaidProductType, PayResultStatus } from '@/features/payment/navigateParams'
import { showPaymentFailure } from '@/features/payment/paymentFailure'
import { paymentUtil } from '@/features/payment/paymentUtil'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { showLoadingWhile } from '@/platform/overlays/loading'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { tryStatisticsMiniprogramCode } from '@/services/mall/codeStatistics'
import { getPaymentReceiptById, getPaymentStatus } from '@/services/payment/payment'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { openWeapp } from '@/session/wechatBridge'
import { getPayResultPathByTenant } from '@/store/tenant'

import { isPointsProduct, storedValueCardOrderTypes } from '../orderRules'
import type { ActionOrder } from './actionOrder'
import type { ActionStyle } from './actionStyles'
import { trackPayResult } from './trackOrders'

function getToPayResultInfo(order: ActionOrder) {
  const isPoints = order.products.some(isPointsProduct)
  return {
    orderAmount: isPoints ? `¥${order.orderAmount}` : order.orderAmount,
    orderNumber: order.mergePaymentId,
    orderId: order.id,
    orderType: order.orderType?.replace(/([a-z])([A-Z])/g, '$1_$2').toUpperCase(),
    activityId: order.activityId,
    productType: isPoints ? PaidProductType.Points : PaidProductType.Goods,
  } satisfies NavigateParams
}

const openPayResult = (query: NavigateParams, status: PayResultStatus) =>
  appRouter.navigateTo({ url: pageUrl(getPayResultPathByTenant(), { ...query, status }) })

async function isPaid(receiptId: Id, actionStyle: ActionStyle) {
  try {
    return (await getPaymentStatus(receiptId)).data.paidType === PaidType.Paid
  } catch (error) {
    if (!actionStyle.paysInDoubt) throw error
    requestErrorHandler(error)
    return false
  }
}

async function payDirectly(actionStyle: ActionStyle) {
  try {
    await paymentUtil.pay()
    return true
  } catch (error) {
    if (actionStyle.toastsFailedPayment) showPaymentFailure(error)
    return false
  }
}

async function payReceipt(
  order: ActionOrder,
  receiptId: Id,
  actionStyle: ActionStyle,
  isWanted: () => boolean,
) {
  const [isPaidAlready, { data: receipt }] = await Promise.all([
    isPaid(receiptId, actionStyle),
    getPaymentReceiptById(receiptId, actionStyle.paysOneOrder ? order.orderType : undefined),
  ])
  if (!isWanted()) return false
  const orderIds = (receipt.orderInfos ?? []).map(({ orderId }) => orderId).join(',')
  const query = {
    ...getToPayResultInfo(order),
    ...(actionStyle.paysOneOrder ? { orderNo: order.orderNumber } : { orderIds }),
  }
  if (isPaidAlready) {
    openPayResult(query, PayResultStatus.Paid)
    return false
  }

  await paymentUtil.initPaymemt(order.toPayParam)
  if (!isWanted() || (await paymentUtil.gotoCashierIfNeeded(query, receipt))) return false

  const hasPaid = await payDirectly(actionStyle)
  if (actionStyle.tracksPayment) {
    const statistics = {
      type: MiniprogramCodeStatisticsType.Order,
      orderId: order.id,
      orderType: query.orderType,
    }
    if (hasPaid) tryStatisticsMiniprogramCode(statistics).catch(captureException)
    trackPayResult(order, hasPaid)
  }
  openPayResult(query, hasPaid ? PayResultStatus.Paid : PayResultStatus.Failed)
  return true
}

/**
 * Leads to the cashier or, through a payment, to the pay result. Tells whether it has tried a payment itself.
 * Nothing is begun once `isWanted` says no: a member who has left may be paying another order by then.
 */
export async function payOrder(order: ActionOrder, actionStyle: ActionStyle, isWanted = () => true) {
  if (storedValueCardOrderTypes.includes(order.orderType)) {
    const path = 'subpackages/order-manage/pages/stored-value-card-orders/index'
    void openWeapp({ path, params: { type: MenuContentOrderType.Create } })
    return false
  }
  const { paymentReceiptId } = order
  if (!paymentReceiptId) return false
  const attempt = () => payReceipt(order, paymentReceiptId, actionStyle, isWanted)
  return actionStyle.masksPayment ? showLoadingWhile({ title: '提交订单中' }, attempt) : attempt()
}
