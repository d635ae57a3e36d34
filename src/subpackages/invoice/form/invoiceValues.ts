import { InvoiceContentType, InvoiceTitleType, InvoiceType } from '@/common/enums/invoice'
import { validateEmail } from '@/common/pure/validators'
import type { InvoiceBuyer } from '@/services/invoices/memberInvoice'

/** What a title says of its owner. */
export type TitleValues = Record<'name' | 'taxNo' | 'address' | 'phone' | 'bank' | 'bankAccount', string>

export interface InvoiceValues extends TitleValues {
  invoiceType: InvoiceType
  titleType: InvoiceTitleType
  email: string
  content: InvoiceContentType
}

export const titleValuesOf = (title?: InvoiceBuyer | null): TitleValues => ({
  name: title?.name ?? '',
  taxNo: title?.taxNo ?? '',
  address: title?.address ?? '',
  phone: title?.phone ?? '',
  bank: title?.bank ?? '',
  bankAccount: title?.bankAccount ?? '',
})

export const buyerValuesOf = (buyer?: InvoiceBuyer | null) => ({
  ...titleValuesOf(buyer),
  titleType: buyer?.type || InvoiceTitleType.Personal,
  email: buyer?.email ?? '',
})

/** What the member is told of the first thing that is wrong. */
export function findFault({ name, email, titleType, taxNo }: InvoiceValues, isEmailRequired: boolean) {
  const isCompany = titleType === InvoiceTitleType.Company
  if (!name) return '请填写正确抬头'
  if (isEmailRequired && !email.trim()) return '请填写收票人邮箱'
  if (!isCompany && email && !validateEmail(email)) return '请填写正确邮箱'
  if (isCompany && !taxNo.trim()) return '请填写纳税人识别码'
  return undefined
}

/** The buyer as it leaves the form: a person has none of a company's details, whatever was typed. */
export function tidyBuyer(values: InvoiceValues) {
  const ofCompany = (text: string) => (values.titleType === InvoiceTitleType.Company ? text.trim() : '')
  return {
    name: values.name,
    email: values.email.trim(),
    taxNo: ofCompany(values.taxNo),
    address: ofCompany(values.address),
    phone: ofCompany(values.phone),
    bank: ofCompany(values.bank),
    bankAccount: ofCompany(values.bankAccount),
  }
}
