import './records/seeds'
import type { Domain } from '../wire'
import { afterSale } from './afterSale'
import { couponAfterSale, ticketAfterSale } from './auditedAfterSale'
import { orderRefund } from './orderRefund'
import { reason } from './reason'

// The reasons stand first: their paths would also pass for those of an application.
export const afterSaleCalls: Domain[] = [reason, afterSale, couponAfterSale, ticketAfterSale, orderRefund]
