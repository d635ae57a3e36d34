import { InvoiceContentType, InvoiceStatus, InvoiceTitleType, InvoiceType } from '@/common/enums/invoice'

import {
  type Answer,
  changeEntries,
  del,
  get,
  type Id,
  type PagedResult,
  post,
  put,
  type ServiceResponse,
} from '../client'

/** What an invoice prints about its buyer, kept by the member for the next one. */
export interface InvoiceTitle {
  id: Id
  type: InvoiceTitleType
  name: string
  taxNo?: string
  address?: string
  phone?: string
  bank?: string
  bankAccount?: string
}

/** What the member fills in to ask for an invoice of any kind. */
export interface InvoiceForm {
  invoiceType: InvoiceType
  buyer: Omit<InvoiceTitle, 'id' | 'type'> & { invoiceTitleType: InvoiceTitleType; email: string }
  content: InvoiceContentType
}

export interface NewOrderInvoice extends InvoiceForm {
  orderId?: Id
  orderIds?: Id[]
}

/** The invoice of an order, which is found by the order's id. */
export interface ChangedOrderInvoice extends InvoiceForm {
  id: Id
}

interface StatedInvoice {
  status: InvoiceStatus
  originalInvoiceId?: Id
}

export interface InvoiceOrder {
  invoice?: StatedInvoice
}

export interface InvoiceOrderQuery {
  page: number
  perPage: number
  queryType?: string
  /** Joined with ",". */
  queryStatusEnums?: string
  field: 'orderCreateTime' | 'invoiceTime'
  order: 'desc'
}

/** The back end tells a failed change as a failed invoice that was to replace another one. */
export const withChangeFailure = <Invoice extends StatedInvoice>(invoice: Invoice): Invoice =>
  invoice.status === InvoiceStatus.InvoicingFailed && invoice.originalInvoiceId
    ? { ...invoice, status: InvoiceStatus.ChangingFailed }
    : invoice

export const transformInvoicesOrdersMineModel = <Order extends InvoiceOrder>(
  response: ServiceResponse<PagedResult<Order>>,
): ServiceResponse<PagedResult<Order>> =>
  changeEntries(response, (order) =>
    order.invoice ? { ...order, invoice: withChangeFailure(order.invoice) } : order,
  )

export const getMemberInvoiceTitlesMine = (): Answer<InvoiceTitle[]> =>
  get('/NUBRA-INVOICE/front/member_invoice_titles/mine')

export const getFrontMemberInvoiceTitlesById = (id: Id): Answer<InvoiceTitle> =>
  get('/NUBRA-INVOICE/front/member_invoice_titles/{id}', { id })

export const postFrontMemberInvoiceTitles = (title: Omit<InvoiceTitle, 'id'>): Answer =>
  post('/NUBRA-INVOICE/front/member_invoice_titles', title)

export const putFrontMemberInvoiceTitles = ({ id, ...title }: InvoiceTitle): Answer =>
  put('/NUBRA-INVOICE/front/member_invoice_titles/{id}', title, { id })

export const deleteFrontMemberInvoiceTitlesById = (id: Id): Answer =>
  del('/NUBRA-INVOICE/front/member_invoice_titles/{id}', { id })

export const getFrontInvoicesOrdersMine = (query: InvoiceOrderQuery): Answer<PagedResult<InvoiceOrder>> =>
  get('/NUBRA-INVOICE/front/invoices/orders/mine', query).then(transformInvoicesOrdersMineModel)

export const postFrontInvoiceOrders = (invoice: NewOrderInvoice): Answer =>
  post('/NUBRA-INVOICE/front/invoices/orders', invoice)

export const putInvoiceFrontInvoiceOrdersById = ({ id, ...invoice }: ChangedOrderInvoice): Answer =>
  put('/NUBRA-INVOICE/front/invoices/orders/{id}', invoice, { id })

/** Asks for a new invoice in place of the one that the order has. */
export const postInvoiceFrontInvoiceOrdersById = ({ id, ...invoice }: ChangedOrderInvoice): Answer =>
  post('/NUBRA-INVOICE/front/invoices/orders/{id}', invoice, { id })
