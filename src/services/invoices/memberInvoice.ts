import type {
  InvoiceConfigType,
  InvoiceContentType,
  InvoiceOrderType,
  InvoiceStatus,
  InvoiceTitleType,
  InvoiceType,
} from '@/common/enums/invoice'

import {
  type Answer,
  changeEntries,
  get,
  getRecord,
  type Id,
  keepOptions,
  type PagedResult,
  type PageQuery,
  post,
  type ServiceResponse,
} from '../client'
import { withChangeFailure } from './invoice'

export interface InvoiceBuyer {
  type?: InvoiceTitleType | null
  name?: string | null
  taxNo?: string | null
  address?: string | null
  phone?: string | null
  bank?: string | null
  bankAccount?: string | null
  email?: string | null
}

export interface MemberInvoice {
  id: number
  /** The invoice that this one replaced. */
  originalInvoiceId?: number | null
  status: InvoiceStatus | null
  /** Why it could not be issued. */
  result?: string | null
  invoiceType?: InvoiceType | null
  content?: InvoiceContentType | null
  buyer?: InvoiceBuyer | null
  totalAmount?: number | string | null
  applyTime?: string | null
  invoiceTime?: string | null
  orderType?: InvoiceOrderType | null
  relationOrderIds?: Id[] | null
  /** How many parking orders it covers. */
  orderQuantity?: number | null
  subsiteId?: Id | null
  /** One of the type "PDF"; all others are pictures. */
  files?: { type?: string | null; url: string | null }[] | null
  canChange?: boolean | null
}

export interface InvoiceConfig {
  /** The first is the usual one. */
  contents?: InvoiceContentType[] | null
  invoicingEmailRequired?: boolean | null
  /** For how many days after its payment an order can be invoiced. */
  effectiveDaysLimit?: number | null
  /** The most that one invoice may come to; 0 is no limit. */
  amountTopLimit?: number | null
}

export interface InvoiceConfigQuery {
  type: InvoiceConfigType
  subsiteId: Id
  merchantId?: Id
}

export interface MemberInvoiceQuery extends PageQuery {
  /** Missing for every type. */
  orderType?: InvoiceOrderType
  searchEntryType?: 'PLATFORM'
  /** Joined with ",". */
  includeStatuses?: string
  invoiceStartTime?: string
  invoiceEndTime?: string
}

export interface SentInvoice {
  id: Id
  sendMethods: { address: string; channel: 'EMAIL' }[]
}

export const transformInvoiceDetailModel = (
  response: ServiceResponse<MemberInvoice>,
): ServiceResponse<MemberInvoice> => ({ ...response, data: withChangeFailure(response.data) })

export const transformInvoiceMineModel = (
  response: ServiceResponse<PagedResult<MemberInvoice>>,
): ServiceResponse<PagedResult<MemberInvoice>> => changeEntries(response, withChangeFailure)

/** Empty when the mall offers no invoices of this kind. */
export const getInvoiceConfig = (query: InvoiceConfigQuery): Answer<InvoiceConfig | null> =>
  get('/NUBRA-INVOICE/public/invoice_config', query)

export const getFrontInvoicesMine = (query: MemberInvoiceQuery): Answer<PagedResult<MemberInvoice>> =>
  get('/NUBRA-INVOICE/front/invoices/mine', query).then(transformInvoiceMineModel)

/** The latest invoice of the chain to which this one belongs. */
export async function getInvoiceDetailByOriginalInvoiceId(id: Id): Answer<MemberInvoice> {
  const askAlike = keepOptions()
  const { data } = await get('/NUBRA-INVOICE/front/invoices/{id}', { id }).then(transformInvoiceDetailModel)
  const originalInvoiceId = data.originalInvoiceId || data.id
  return askAlike(() =>
    get('/NUBRA-INVOICE/front/invoices/by_original_invoice_id', { originalInvoiceId }),
  ).then(transformInvoiceDetailModel)
}

export const postInvoiceFrontSent = ({ id, sendMethods }: SentInvoice): Answer =>
  post('/NUBRA-INVOICE/front/invoices/{id}/sent', sendMethods, { id })

/** How to fill in an invoice. */
export const getArticlesById = (id: Id): Answer<{ name?: string | null; content?: string | null }> =>
  getRecord('/api/articles/{id}', { id })
