import type { Domain } from '../wire'
import { memberInvoice } from './memberInvoice'

export const invoicesCalls: Domain[] = [memberInvoice]
