import type { InvoiceConfigType, InvoiceOrderType } from '@/common/enums/invoice'
import { configuredPage } from '@/links/webPage'
import { appRouter } from '@/platform/navigation/appRouter'
import type { PageQueries } from '@/platform/navigation/pageQueries'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'

const open = (url: string) => appRouter.navigateTo(configuredPage(url))

export enum InvoiceTitleParamsType {
  Add = 'Add',
  Edit = 'Edit',
}

export const toInvoiceForm = (application: PageQueries['/subpackages/invoice/pages/invoice-apply/index']) =>
  open(pageUrl('/subpackages/invoice/pages/invoice-apply/index', application))

export const toDetailOf = (query: { id: Id; orderId?: Id; configType?: InvoiceConfigType }) =>
  open(pageUrl('/subpackages/invoice/pages/invoice-detail/index', query))

export const toMyInvoice = (invoiceOrderType?: InvoiceOrderType) =>
  open(pageUrl('/subpackages/invoice/pages/my-invoice/index', { invoiceOrderType }))

export const toNewTitle = () =>
  open(pageUrl('/subpackages/invoice/pages/invoice-title/index', { type: InvoiceTitleParamsType.Add }))

export const toTitle = (id: Id) =>
  open(pageUrl('/subpackages/invoice/pages/invoice-title/index', { type: InvoiceTitleParamsType.Edit, id }))

/** A comma in an address would split it in two. */
export const toPreview = (urls: string[]) =>
  open(
    pageUrl('/subpackages/invoice/pages/invoice-preview/index', {
      urls: urls.map((url) => url.replace(/,/g, '%2C')),
    }),
  )

export const toParkingOrders = (ids: Id[]) =>
  open(pageUrl('/subpackages/invoice/pages/parking-orders/index', { ids }))

export const toRules = () => open('/subpackages/invoice/pages/invoice-rules/index')

export const toHistory = () => open('/subpackages/invoice/pages/invoice-history/index')
