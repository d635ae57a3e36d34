import { type Answer, type Id, post, put } from '../client'
import type { InvoiceForm } from './invoice'

/** What one invoice over the chosen parking orders would come to. */
export interface CarparkInvoiceTotals {
  totalPayAmountAmount: number | null
  totalQuantity: number | null
  orderIds: Id[]
  canApplyInvoice: boolean | null
}

export interface ChangedCarparkInvoice extends InvoiceForm {
  id: Id
  orderId?: Id
}

export const putCarparkOrdersSelected = (orders: {
  orderIds: Id[]
  entry?: string
}): Answer<CarparkInvoiceTotals> => put('/CARPARK/front/carpark_orders/selected', orders)

/** Chooses every order that has no invoice yet. */
export const putCarparkOrdersAllSelected = (orders?: object): Answer<CarparkInvoiceTotals> =>
  put('/CARPARK/front/carpark_orders/all_selected', { ...orders, excludeInvoicedOrder: true })

export const postInvoiceCarparkInvoices = (invoice: InvoiceForm & { orderIds?: Id[] }): Answer =>
  post('/CARPARK/front/carpark_invoices', invoice)

/** Asks for a new invoice in place of this one. */
export const postInvoiceInvoicesById = (invoice: ChangedCarparkInvoice): Answer =>
  post('/CARPARK/front/carpark_invoices/{id}', invoice, { id: invoice.id })

export const putInvoiceInvoicesById = (invoice: ChangedCarparkInvoice): Answer =>
  put('/CARPARK/front/carpark_invoices/{id}', invoice, { id: invoice.id })
