import { OrderStatus } from '@/common/enums/order'
import type { OrderView } from '@/services/orders/orderView'

import type { ActionOrder } from '../actions/actionOrder'
import { toOrderDetail } from '../orderPages'

/** A row of the list, ready for its actions. `payBy` is the moment at which an unpaid order lapses. */
export const toListedOrder = (order: OrderView, loadedAt = Date.now()) =>
  ({
    ...order,
    voucher: order.actions,
    products: order.orderItems,
    subsiteId: order.subsite.id,
    merchantId: order.merchant.id,
    invoiceId: order.invoiceId,
    deliveryModeId: order.orderDelivery.deliveryMode.deliveryModeId,
    selfExtractingCode: order.CommunityGroupBuying.selfExtractingCode,
    payType: order.orderPayable.paymentType.id,
    payableAmount: order.orderAmount,
    freightFee: order.receivables.freightFee,
    loadedAt,
    payBy:
      order.orderStatus === OrderStatus.ToBePaid && order.addTime
        ? loadedAt + order.addTime * 1000
        : undefined,
  }) satisfies ActionOrder & { payBy?: number }

export type ListedOrder = ReturnType<typeof toListedOrder>

/** One payment is due for it and for others. Their page shows them all, with what they come to. */
export const awaitsMergedPayment = ({ orderStatus, mergedViews }: OrderView) =>
  orderStatus === OrderStatus.ToBePaid && (mergedViews.orderQuantity ?? 0) > 1

export const openListedOrder = (order: OrderView) =>
  toOrderDetail({
    mergePaymentId: order.orderPayable.mergePaymentId,
    orderId: order.id,
    isMergePaymentOrder: awaitsMergedPayment(order),
  })
