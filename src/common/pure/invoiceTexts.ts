import { InvoiceStatus } from '@/common/enums/invoice'

const names: Record<string, string> = {
  [InvoiceStatus.NotInvoiced]: '未开票',
  [InvoiceStatus.Invoiced]: '已开票',
  [InvoiceStatus.Changed]: '已换开',
  [InvoiceStatus.Invoicing]: '开票中',
  [InvoiceStatus.Changing]: '换开中',
  [InvoiceStatus.InvoicingFailed]: '开票失败',
  [InvoiceStatus.ChangingFailed]: '开票失败',
}

export const getInvoiceStatusName = (status?: string | null): string | undefined => names[status ?? '']
