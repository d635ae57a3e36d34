import { InvoiceConfigType } from '@/common/enums/invoice'
import { getInvoiceConfig } from '@/services/invoices/memberInvoice'
import { getCurrentSubsite } from '@/store/selectors'

/** Whether the current mall invoices what was paid for parking. */
export async function isParkingInvoiced() {
  const subsiteId = getCurrentSubsite()?.id ?? ''
  const { data } = await getInvoiceConfig({ type: InvoiceConfigType.Service, subsiteId })
  return Boolean(data)
}
