import { InvoiceConfigType, InvoiceContentType, InvoiceTitleType, InvoiceType } from '@/common/enums/invoice'
import { ResponseCheckoutInvoiceShowStatus } from '@/common/enums/order'
import { getInvoiceConfig } from '@/services/invoices/memberInvoice'
import { orNothing } from '@/session/orNothing'
import type { CheckoutInvoice } from '@/store/records/checkout'
import { getState } from '@/store/store'

import type { FormStart } from '../../form/InvoiceEditor'
import { buyerValuesOf, type InvoiceValues, tidyBuyer } from '../../form/invoiceValues'
import { getLatestInvoice } from '../../form/startingPoints'

const { NoNeedForPaper, NoNeedForElectronic } = ResponseCheckoutInvoiceShowStatus

export const isOnPaper = ({ showStatus }: CheckoutInvoice) => showStatus === NoNeedForPaper

/** The checkout's own choice; where there is none yet, the buyer of the member's latest invoice. */
export async function loadChoiceStart(invoice: CheckoutInvoice, asksForEmail: boolean): Promise<FormStart> {
  const isOff = (isOnPaper(invoice) || invoice.showStatus === NoNeedForElectronic) && !invoice.name
  const subsiteId = getState().subsite.entity?.id ?? ''
  const [config, latest] = await Promise.all([
    asksForEmail
      ? orNothing(() => getInvoiceConfig({ type: InvoiceConfigType.Goods, subsiteId }))
      : undefined,
    isOff ? orNothing(getLatestInvoice) : undefined,
  ])
  const buyer =
    latest === undefined
      ? { ...invoice, type: invoice.titleType as InvoiceTitleType, taxNo: invoice.taxPayerIdentificationCode }
      : { ...latest?.buyer, name: latest?.buyer?.name || '个人' }
  return {
    values: {
      ...buyerValuesOf(buyer),
      invoiceType: invoice.newInvoiceType as InvoiceType,
      content: invoice.invoiceContent as InvoiceContentType,
    },
    contents: invoice.invoiceContents ?? [],
    isEmailRequired: !!config?.data?.invoicingEmailRequired,
  }
}

export function withChoice(invoice: CheckoutInvoice, values: InvoiceValues): CheckoutInvoice {
  const { taxNo, ...buyer } = tidyBuyer(values)
  return {
    ...invoice,
    ...buyer,
    taxPayerIdentificationCode: taxNo,
    newInvoiceType: values.invoiceType,
    titleType: values.titleType,
    invoiceContent: values.content,
  }
}
