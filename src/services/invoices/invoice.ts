import { InvoiceContentType, InvoiceStatus, InvoiceTitleType, InvoiceType } from '@/common/enums/invoice'
import type { OrderStatus } from '@/common/enums/order'

import {
  type Answer,
  changeEntries,
  del,
  get,
  getList,
  getRecord,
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
  name: string | null
  taxNo?: string | null
  address?: string | null
  phone?: string | null
  bank?: string | null
  bankAccount?: string | null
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
  status: InvoiceStatus | null
  originalInvoiceId?: Id | null
}

export interface InvoicedItem {
  productPictureUrl?: string | null
  productName?: string | null
  styleName?: string | null
  quantity?: number | null
}

/** A goods order as the invoice service tells it. */
export interface InvoicedOrder {
  id: Id
  merchantId?: Id | null
  subsiteName?: string | null
  orderStatus?: OrderStatus | null
  items?: InvoicedItem[] | null
  canApplyInvoice?: boolean | null
  /** What an invoice is expected to come to, and what a change of it would. */
  invoiceAmount?: number | null
  changeInvoiceAmount?: number | null
  totalAmount?: number | null
  quantity?: number | null
  /** The number and the time come under two names each. */
  orderNo?: string | null
  orderNumber?: string | null
  createTime?: string | null
  orderCreateTime?: string | null
}

/** Beside its order, an invoice names its content and its kind of title otherwise than by itself. */
export interface InvoiceOfOrder extends StatedInvoice {
  id: Id
  canChange?: boolean | null
  contentType?: InvoiceContentType | null
  buyer?: { invoiceTitleType?: InvoiceTitleType | null; name?: string | null } | null
}

export interface InvoiceOrder {
  order: InvoicedOrder
  invoice?: InvoiceOfOrder | null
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
  changeEntries(response, (row) =>
    row.order ? { ...row, invoice: row.invoice && withChangeFailure(row.invoice) } : [],
  )

export const getMemberInvoiceTitlesMine = (): Answer<InvoiceTitle[]> =>
  getList('/NUBRA-INVOICE/front/member_invoice_titles/mine')

export const getFrontMemberInvoiceTitlesById = (id: Id): Answer<InvoiceTitle> =>
  getRecord('/NUBRA-INVOICE/front/member_invoice_titles/{id}', { id })

export const postFrontMemberInvoiceTitles = (title: Omit<InvoiceTitle, 'id'>): Answer =>
  post('/NUBRA-INVOICE/front/member_invoice_titles', title)

export const putFrontMemberInvoiceTitles = ({ id, ...title }: InvoiceTitle): Answer =>
  put('/NUBRA-INVOICE/front/member_invoice_titles/{id}', title, { id })

export const deleteFrontMemberInvoiceTitlesById = (id: Id): Answer =>
  del('/NUBRA-INVOICE/front/member_invoice_titles/{id}', { id })

export const getFrontInvoicesOrdersMine = (query: InvoiceOrderQuery): Answer<PagedResult<InvoiceOrder>> =>
  get('/NUBRA-INVOICE/front/invoices/orders/mine', query).then(transformInvoicesOrdersMineModel)

export const getFrontInvoicesOrderById = (id: Id): Answer<Partial<InvoiceOrder> | null> =>
  get('/NUBRA-INVOICE/front/invoices/orders/{id}', { id })

export const postFrontInvoiceOrders = (invoice: NewOrderInvoice): Answer =>
  post('/NUBRA-INVOICE/front/invoices/orders', invoice)

export const putInvoiceFrontInvoiceOrdersById = ({ id, ...invoice }: ChangedOrderInvoice): Answer =>
  put('/NUBRA-INVOICE/front/invoices/orders/{id}', invoice, { id })

/** Asks for a new invoice in place of the one that the order has. */
export const postInvoiceFrontInvoiceOrdersById = ({ id, ...invoice }: ChangedOrderInvoice): Answer =>
  post('/NUBRA-INVOICE/front/invoices/orders/{id}', invoice, { id })
