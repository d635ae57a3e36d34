import { OrderStatus } from '@/common/enums/order'
import type { InvoicedOrder } from '@/services/invoices/invoice'

/** An order gets its invoice once it has been signed for. */
export const isBeforeSigning = (order?: InvoicedOrder) =>
  !!order?.orderStatus && order.orderStatus < OrderStatus.SignedIn
