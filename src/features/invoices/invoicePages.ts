import { InvoiceApplyParamsType, InvoiceConfigType, InvoiceOrderType } from '@/common/enums/invoice'
import { PageConfigOrderType } from '@/common/enums/setting'
import { configuredPage } from '@/links/webPage'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'

const open = (page: string, query: Parameters<typeof pageUrl>[1] = {}) =>
  appRouter.navigateTo(configuredPage(pageUrl(`/subpackages/invoice/pages/${page}/index`, query)))

type Application = {
  /** The invoice that is corrected or changed. */
  id?: Id
  type: InvoiceApplyParamsType
  /** A goods order, or a till receipt. */
  orderId?: Id
  /** Parking orders. */
  orderIds?: Id[]
  configType?: string
  posReceiptNo?: string
  subsiteId?: Id | null
  merchantId?: Id | null
  openInvoiceCurrentTabType?: PageConfigOrderType
}

export enum InvoiceTitleParamsType {
  Add = 'Add',
  Edit = 'Edit',
}

export const toInvoiceForm = (application: Application) => open('invoice-apply', application)

export const toDetailOf = (query: { id: Id; orderId?: Id; configType?: InvoiceConfigType }) =>
  open('invoice-detail', query)

export const toMyInvoice = (invoiceOrderType?: InvoiceOrderType) =>
  open('my-invoice', invoiceOrderType && { invoiceOrderType })

export const toNewTitle = () => open('invoice-title', { type: InvoiceTitleParamsType.Add })

export const toTitle = (id: Id) => open('invoice-title', { type: InvoiceTitleParamsType.Edit, id })

/** A comma in an address would split it in two. */
export const toPreview = (urls: string[]) =>
  open('invoice-preview', { urls: urls.map((url) => url.replace(/,/g, '%2C')) })

export const toParkingOrders = (ids: Id[]) => open('parking-orders', { ids })

export const toRules = () => open('invoice-rules')

export const toHistory = () => open('invoice-history')
