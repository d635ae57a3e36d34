import { InvoiceCenterEmptyView } from '../../InvoiceCenterEmptyView'

export const OpenInvoiceEmptyView = () => <InvoiceCenterEmptyView text="当前没有可开发票订单" />
