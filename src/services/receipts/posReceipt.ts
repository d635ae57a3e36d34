import type { InvoiceStatus } from '@/common/enums/invoice'
import type { ElectronicRefundType } from '@/common/enums/receipt'

import { type Answer, get, type Id, type PagedResult, type PageQuery, post, put } from '../client'
import type { InvoiceForm } from '../invoices/invoice'

export interface PosReceiptProduct {
  id: number
  productName?: string | null
  productCode?: string | null
  num?: number | null
  /** Of one piece. */
  amount?: number | null
  /** Of the whole line. */
  actualPrice?: number | null
  discount?: number | null
}

export interface PosReceiptSettlement {
  totalDiscountAmount?: number | null
  couponDiscountAmount?: number | null
  memberDiscountAmount?: number | null
  payableAmount?: number | null
}

export interface PosReceiptRefund {
  refundType?: ElectronicRefundType | null
  /** Each return is a bill of its own. */
  refundOrders?: Pick<PosReceiptRecord, 'id' | 'posReceiptNo' | 'orderAmount'>[] | null
  totalRefundAmount?: number | null
}

/** A till receipt of the mall, as lists tell it. */
export interface PosReceiptRecord {
  id: number
  posReceiptNo: string | null
  orderNo?: string | null
  subsiteVo?: { name?: string | null } | null
  orderAmount?: number | null
  createTime?: string | null
  products?: PosReceiptProduct[] | null
  invoice?: { id?: Id | null; invoiceStatus?: InvoiceStatus | null; enable?: boolean | null } | null
  commentFlag?: boolean | null
  showCommentEntrance?: boolean | null
  /** "NONE", or the code of the page that takes the comment. */
  commentPage?: string | null
}

/** All that the till knew of a purchase. */
export interface PosReceiptDetail extends PosReceiptRecord {
  memberId?: Id | null
  memberGrade?: string | null
  cardNo?: string | null
  merchant?: { name?: string | null; type?: string | null } | null
  dealNo?: string | null
  totalPoint?: number | null
  channel?: string | null
  /** Those that it earned. */
  coupons?: { couponName: string | null; amount?: number | null }[] | null
  settlement?: PosReceiptSettlement | null
  payDetails?: { payName: string | null; amount?: number | null; tradeNo?: string | null }[] | null
  /** The change that was given back. */
  changes?: number | null
  actualAmount?: number | null
  refundInfo?: PosReceiptRefund | null
  cashRegisterNumber?: string | null
  cashierNumber?: string | null
  transactionType?: string | null
  /** The lines as the till printed them. */
  showContent?: string[] | null
}

export interface PosReceiptQuery extends PageQuery {
  posReceiptNo?: string
}

/** Whether a receipt can be invoiced. */
export interface ReceiptInvoiceStatus {
  status: boolean | null
  /** Why not. */
  tips?: string | null
  /** The invoice is to be fetched from this web page instead. */
  invoiceExtractionUrl?: string | null
  invoiceExtractionCode?: string | null
}

export interface NewReceiptInvoice extends InvoiceForm {
  /** The receipt's id. */
  orderId: Id
}

export interface ChangedReceiptInvoice extends NewReceiptInvoice {
  /** The invoice's id. */
  id: Id
}

export interface ScannedReceipt {
  posReceiptNo: string
  subsiteId: Id
}

export interface ScannedReceiptInvoice extends InvoiceForm, ScannedReceipt {
  orderId?: Id
}

/** A receipt for which an invoice was asked. Its `id` is not the receipt's. */
export interface PosReceiptInvoiceRecord extends PosReceiptRecord {
  posReceiptId?: Id | null
}

const withBuyerType = <Form extends InvoiceForm>(form: Form) => ({
  ...form,
  buyer: { ...form.buyer, type: form.buyer.invoiceTitleType },
})

export const getPosReceiptsMine = (query: PosReceiptQuery): Answer<PagedResult<PosReceiptRecord>> =>
  get('/NUBRA-POS-RECEIPT/front/pos_receipts/mine', query)

export const getPosReceiptsId = ({ id }: { id: Id }): Answer<PosReceiptDetail> =>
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
export const parseScanCodeForInvoicing = (code: string): Answer<ScannedReceipt> =>
  get('/NUBRA-POS-RECEIPT/front/scan_code_for_invoicing/parse', { code })

export const postScanCodeForInvoicing = (form: ScannedReceiptInvoice): Answer =>
  post('/NUBRA-POS-RECEIPT/front/scan_code_for_invoicing', withBuyerType(form), { id: form.orderId })

export const getPosReceiptInvoicesMine = (query: PageQuery): Answer<PagedResult<PosReceiptInvoiceRecord>> =>
  get('/NUBRA-POS-RECEIPT/front/pos_receipt_invoices/mine', query)
