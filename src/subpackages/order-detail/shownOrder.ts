import type { ActionOrder } from '@/features/orders/actions/actionOrder'
import type { Id } from '@/services/client'
import type { MergedPaymentRecord, OrderDetailRecord } from '@/services/orders/orderDetail'

/** One order, or the orders of a merged payment, which has none of the fields that only one order can have. */
export type ShownOrder = (OrderDetailRecord | MergedPaymentRecord) &
  Partial<OrderDetailRecord & MergedPaymentRecord> & { loadedAt: number }

/** Its orders by mall. A single order stands alone in its mall. */
export function getSubsiteOrders(record: ShownOrder): MergedPaymentRecord['subsiteOrders'] {
  if (record.subsiteOrders) return record.subsiteOrders
  const order = record as OrderDetailRecord
  const { subsiteId, subsiteName, deliveryModeId } = order
  return [{ subsiteId, subsiteName, deliveryModeId, orders: [{ ...order, orderDelivery: order }] }]
}

export const getFirstOrder = (record: ShownOrder) => getSubsiteOrders(record)[0]?.orders[0]

export const getAllProducts = (record: ShownOrder) =>
  getSubsiteOrders(record).flatMap(({ orders }) => orders.flatMap(({ products }) => products ?? []))

export function toActionOrder(record: ShownOrder, query: { orderId?: Id; mergePaymentId?: Id }): ActionOrder {
  const first = getFirstOrder(record)
  return {
    ...record,
    id: query.orderId || (first?.id ?? ''),
    mergePaymentId: query.mergePaymentId,
    orderType: first?.orderType,
    products: record.products ?? [],
    voucher: {
      ...record,
      isApplyInvoiceable: record.isShowApplyInvoice,
      isInvoiceDetailable: !!record.invoiceId,
    },
  }
}
