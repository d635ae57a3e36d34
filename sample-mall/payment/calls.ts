import './records/seeds'
import type { Domain } from '../wire'
import { cashier } from './cashier'
import { payAward } from './payAward'
import { payment } from './payment'
import { paymentAuthorization } from './paymentAuthorization'
import { standIns } from './standIns'

export const paymentCalls: Domain[] = [cashier, payAward, payment, paymentAuthorization, standIns]
