import { type Answer, get, type Id, type PagedResult, type PageQuery, post, put } from '../client'
import type { InvoiceForm } from '../invoices/invoice'

/** A till receipt of the mall. */
export interface PosReceipt {
  id: number
  posReceiptNo: string
  products: unknown[]
  invoice?: { id: number }
}

export interface PosReceiptQuery extends PageQuery {
  posReceiptNo?: string
}

/** Whether a receipt can be invoiced. */
export interface ReceiptInvoiceStatus {
  status: boolean
  /** Why not. */
  tips?: string
  /** The invoice is to be fetched from this web page instead. */
  invoiceExtractionUrl?: string
}

export interface NewReceiptInvoice extends InvoiceForm {
  /** The receipt's id. */
  orderId: Id
}

export interface ChangedReceiptInvoice extends NewReceiptInvoice {
  /** The invoice's id. */
  id: Id
}

export interface ScannedReceiptInvoice extends NewReceiptInvoice {
  posReceiptNo: string
  subsiteId: Id
}

const withBuyerType = <Form extends InvoiceForm>(form: Form) => ({
  ...form,
  buyer: { ...form.buyer, type: form.buyer.invoiceTitleType },
})

export const getPosReceiptsMine = (query: PosReceiptQuery): Answer<PagedResult<PosReceipt>> =>
  get('/NUBRA-POS-RECEIPT/front/pos_receipts/mine', query)

export const getPosReceiptsId = ({ id }: { id: Id }): Answer<PosReceipt> =>
  get('/NUBRA-POS-RECEIPT/front/pos_receipts/{id}', { id })

export const getPosReceiptsInvoicableStatus = (receipts: object): Answer =>
  post('/NUBRA-POS-RECEIPT/front/pos_receipts/invoicable', receipts)

export const validateReceiptsInvoiceStatus = (id: Id): Answer<ReceiptInvoiceStatus> =>
  get('/NUBRA-POS-RECEIPT/front/pos_receipts/{id}/invoice', { id })

export const postReceiptsInvoice = (form: NewReceiptInvoice): Answer =>
  post('/NUBRA-POS-RECEIPT/front/pos_receipts/{id}/invoice', withBuyerType(form), { id: form.orderId })

export const putReceiptsInvoice = (form: ChangedReceiptInvoice): Answer =>
  put('/NUBRA-POS-RECEIPT/front/pos_receipts/{id}/invoice/{invoiceId}', withBuyerType(form), {
    id: form.orderId,
    invoiceId: form.id,
  })

/** The receipt behind a code that was scanned. */
export const parseScanCodeForInvoicing = (code: string): Answer =>
  get('/NUBRA-POS-RECEIPT/front/scan_code_for_invoicing/parse', { code })

export const postScanCodeForInvoicing = (form: ScannedReceiptInvoice): Answer =>
  post('/NUBRA-POS-RECEIPT/front/scan_code_for_invoicing', withBuyerType(form), { id: form.orderId })

export const getPosReceiptInvoicesMine = (query: PageQuery): Answer<PagedResult<unknown>> =>
  get('/NUBRA-POS-RECEIPT/front/pos_receipt_invoices/mine', query)
