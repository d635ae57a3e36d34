import { InvoiceContentType, InvoiceTitleType } from '@/common/enums/invoice'

export const getContentLabel = (content?: InvoiceContentType | null) =>
  content === InvoiceContentType.ProductCategory ? '商品类别' : '商品明细'

export const getTitleTypeLabel = (type?: InvoiceTitleType | null) =>
  type === InvoiceTitleType.Company ? '企业单位' : '个人/非企业单位'

export const summarizeProducts = (products?: { productName?: string | null }[] | null) =>
  products?.length ? `${products[0]?.productName ?? ''} 等${products.length}款商品` : undefined
