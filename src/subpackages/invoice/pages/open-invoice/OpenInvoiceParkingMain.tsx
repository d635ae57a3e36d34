import { InvoiceApplyParamsType, InvoiceConfigType } from '@/common/enums/invoice'
import { PageConfigOrderType } from '@/common/enums/setting'
import { toInvoiceForm } from '@/features/invoices/invoicePages'
import { ParkingOrderChoice } from '@/features/parking/ParkingOrderChoice'
import type { Id } from '@/services/client'

import { OpenInvoiceEmptyView } from './OpenInvoiceEmptyView'

const toInvoice = (orderIds: Id[]) =>
  toInvoiceForm({
    orderIds,
    type: InvoiceApplyParamsType.Apply,
    configType: InvoiceConfigType.Service,
    openInvoiceCurrentTabType: PageConfigOrderType.Carpark,
  })

/** The parking orders of all malls. The back end alone says whether one invoice may cover those that are marked. */
export const OpenInvoiceParkingMain = () => (
  <ParkingOrderChoice
    entry="PLATFORM"
    takesBackMarks
    empty={<OpenInvoiceEmptyView />}
    mayApply={({ canApplyInvoice }) => !!canApplyInvoice}
    onApply={toInvoice}
  />
)
