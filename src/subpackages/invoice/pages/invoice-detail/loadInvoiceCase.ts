import { InvoiceConfigType } from '@/common/enums/invoice'
import type { Id } from '@/services/client'
import { getFrontInvoicesOrderById, type InvoicedOrder } from '@/services/invoices/invoice'
import { getInvoiceDetailByOriginalInvoiceId, type MemberInvoice } from '@/services/invoices/memberInvoice'
import { getPosReceiptsId, type PosReceiptRecord } from '@/services/receipts/posReceipt'
import { orNothing } from '@/session/orNothing'

/** An invoice with what it was made for. A goods order may have none yet. */
export interface InvoiceCase {
  invoice?: MemberInvoice
  order?: InvoicedOrder
  receipt?: PosReceiptRecord
}

const loadInvoice = async (id?: Id | null) =>
  id ? (await getInvoiceDetailByOriginalInvoiceId(id)).data : undefined

export async function loadInvoiceCase({
  id,
  orderId,
  configType,
}: Partial<Record<string, string>>): Promise<InvoiceCase> {
  if (orderId && configType === InvoiceConfigType.PosReceipt) {
    const { data: receipt } = await getPosReceiptsId({ id: orderId })
    return { receipt, invoice: await loadInvoice(receipt.invoice?.id) }
  }
  if (!orderId || configType !== InvoiceConfigType.Goods) return { invoice: await loadInvoice(id) }
  if (id) {
    const [invoice, answer] = await Promise.all([
      loadInvoice(id),
      orNothing(() => getFrontInvoicesOrderById(orderId)),
    ])
    return { invoice, order: answer?.data?.order }
  }
  // The order may have got its invoice since the page was opened.
  const { data } = await getFrontInvoicesOrderById(orderId)
  return { order: data?.order, invoice: await loadInvoice(data?.invoice?.id) }
}
