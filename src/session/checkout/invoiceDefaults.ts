import { InvoiceContentType, InvoiceTitleType, InvoiceType } from '@/common/enums/invoice'
import { ResponseCheckoutInvoiceShowStatus as ShowStatus } from '@/common/enums/order'
import { getFrontInvoicesMine } from '@/services/invoices/memberInvoice'
import type { CheckoutInvoice } from '@/store/records/checkout'
import { getState } from '@/store/store'

async function getLatestTitle(withEmail: boolean): Promise<CheckoutInvoice> {
  const { data } = await getFrontInvoicesMine({ page: 1, perPage: 10 })
  const buyer = data.result[0]?.buyer
  return {
    titleType: buyer?.type || InvoiceTitleType.Personal,
    name: buyer?.name || '个人',
    taxPayerIdentificationCode: buyer?.taxNo ?? '',
    address: buyer?.address ?? '',
    phone: buyer?.phone ?? '',
    bank: buyer?.bank ?? '',
    bankAccount: buyer?.bankAccount ?? '',
    ...(withEmail && { email: buyer?.email ?? '' }),
  }
}

/**
 * The server's invoice, filled in for a member who has not chosen yet. An order that always gets one takes the title
 * of the member's latest invoice, and `withEmail` its e-mail address too.
 */
export async function getDefaultInvoice(
  offered: CheckoutInvoice,
  { withEmail = false } = {},
): Promise<CheckoutInvoice> {
  const invoice = { ...offered, mobile: getState().member.entity?.mobile ?? undefined }
  if (offered.showStatus === ShowStatus.NotSupport) return invoice
  if (offered.showStatus === ShowStatus.NoNeedForPaper)
    return { ...invoice, newInvoiceType: InvoiceType.Paper }
  return {
    ...invoice,
    newInvoiceType: InvoiceType.Normal,
    titleType: offered.titleType || InvoiceTitleType.Personal,
    invoiceContent: offered.invoiceContents?.includes(InvoiceContentType.ProductDetail)
      ? InvoiceContentType.ProductDetail
      : InvoiceContentType.ProductCategory,
    ...(offered.showStatus === ShowStatus.Automatic && (await getLatestTitle(withEmail))),
  }
}
