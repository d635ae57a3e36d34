import { type NavigateParams, PaidProductType } from '@/features/payment/navigateParams'
import type { Id } from '@/services/client'
import type { CreatedOrder } from '@/services/orders/order'
import type { Checkout } from '@/store/records/checkout'
import type { PaymentReceipt } from '@/store/records/payment'

import { getItems, isPointsProductOrder } from '../checkoutFacts'

/** An order, with the checkout that it was made of. */
export interface PlacedOrder {
  checkout: Checkout
  order: CreatedOrder
  /** As the page's address names it. */
  orderType?: string
}

/** What the cashier and the pay result are told. */
export function getNavigateParams(
  { checkout, order, orderType }: PlacedOrder,
  { orderInfos }: Pick<PaymentReceipt, 'orderInfos'>,
  subsiteId?: Id,
): NavigateParams {
  const goods = getItems(checkout)[0]?.goods
  const isForPoints = isPointsProductOrder(checkout)
  const point = isForPoints ? (checkout.payablePoint ?? 0) : 0
  const money = order.orderAmount ? `+${order.orderAmount}元` : ''
  return {
    orderAmount: isForPoints ? `${point}积分${money}` : order.orderAmount,
    orderNumber: order.orderNumber,
    goodsId: goods?.id ?? '',
    productId: goods?.productId ?? '',
    subsiteId: String(subsiteId ?? ''),
    orderType,
    orderId: order.orderId,
    productType: isForPoints ? PaidProductType.Points : PaidProductType.Goods,
    point,
    orderIds: (orderInfos ?? []).map(({ orderId }) => orderId).join(','),
  }
}
