import './records/seeds'
import type { Domain } from '../wire'
import { carparkInvoice } from './carparkInvoice'
import { invoiceTitle } from './invoiceTitle'
import { memberInvoice } from './memberInvoice'
import { orderInvoice } from './orderInvoice'
import { receiptInvoice } from './receiptInvoice'

export const invoicesCalls: Domain[] = [
  carparkInvoice,
  invoiceTitle,
  memberInvoice,
  orderInvoice,
  receiptInvoice,
]
