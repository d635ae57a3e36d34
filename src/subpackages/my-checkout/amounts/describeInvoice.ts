import { InvoiceContentType, InvoiceTitleType } from '@/common/enums/invoice'
import { ResponseCheckoutInvoiceShowStatus as ShowStatus } from '@/common/enums/order'
import type { CheckoutInvoice } from '@/store/records/checkout'

export function describeInvoice({ showStatus, name, titleType, invoiceContent }: CheckoutInvoice) {
  const isOptional = showStatus === ShowStatus.NoNeedForPaper || showStatus === ShowStatus.NoNeedForElectronic
  if (isOptional && !name) return '无需发票'
  if (showStatus === ShowStatus.NotSupport) return '不支持开票'
  if (showStatus === ShowStatus.NoNeedForPaper)
    return titleType === InvoiceTitleType.Personal ? '个人' : '单位'
  const isDetailed = (invoiceContent ?? InvoiceContentType.ProductDetail) === InvoiceContentType.ProductDetail
  return `电子（${isDetailed ? '商品明细' : '商品类别'}-${name ?? ''}）`
}
