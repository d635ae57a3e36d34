import {
  VirtualOrderOrigin,
  VirtualOrderOriginText,
  VirtualProductTypeEnum,
} from '@/common/enums/virtualProduct'
import { tellCancelFailure } from '@/features/orders/actions/cancelOrder'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { showDialog } from '@/platform/overlays/dialog'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { captureException } from '@/services/errorReporter'
import { deleteCouponOrdersById, type VirtualOrderRecord } from '@/services/virtual-goods/virtualOrder'

import { tryToPay } from '../payment/tryToPay'
import { concludePayment } from './payVirtualOrder'

// What a row and the order's own page can both do. None is a lock: run them in a `useAction`.

export const isExchange = ({ orderType }: VirtualOrderRecord) =>
  orderType === VirtualProductTypeEnum.CreditEshop

const goodsOf = ({ orderProduct, goodsId, productId }: VirtualOrderRecord) => ({
  goodsId: orderProduct?.goodsId ?? goodsId,
  productId: orderProduct?.id ?? productId,
})

/** An order that was placed in Douyin is paid and refunded there. Gives whether the member has been told so. */
export function sendsToOrigin({ orderOrigin }: VirtualOrderRecord, errand: '继续支付' | '进行售后') {
  if (orderOrigin !== VirtualOrderOrigin.Douyin) return false
  const name = VirtualOrderOriginText[orderOrigin] ?? ''
  showToast({ title: `该订单为${name}的订单，请前往${name}${errand}` })
  return true
}

/** Ends on the pay result, and gives whether the order is paid. */
export async function payOrder(order: VirtualOrderRecord) {
  if (sendsToOrigin(order, '继续支付')) return false
  const { orderId, totalAmount: orderAmount, orderNo: orderNumber } = order
  const isPaid = await showLoadingWhile({ title: '提交中' }, () => tryToPay(order.toPayParam))
  appRouter.navigateTo(concludePayment(isPaid, { orderId, orderAmount, orderNumber, ...goodsOf(order) }))
  return isPaid
}

/** Asks first, and gives whether the order is cancelled. */
export async function cancelOrder({ orderId }: VirtualOrderRecord) {
  const { confirm } = await showDialog({ content: '取消订单？' })
  if (!confirm || !orderId) return false
  try {
    await showLoadingWhile({ title: '正在取消' }, () => deleteCouponOrdersById({ id: orderId }))
  } catch (error) {
    captureException(error)
    tellCancelFailure(error, { explainsRefusal: false })
    return false
  }
  showToast({ title: '取消订单成功' })
  return true
}

export const getBuyAgainLabel = (order: VirtualOrderRecord) => (isExchange(order) ? '再次兑换' : '再次购买')

export const buyAgain = (order: VirtualOrderRecord) =>
  appRouter.navigateTo({
    url: isExchange(order)
      ? pageUrl('/subpackages/credit-shop/pages/credit-shop-details/index', { saleRuleId: order.saleRuleId })
      : pageUrl('/subpackages/product-detail/index', goodsOf(order)),
  })
