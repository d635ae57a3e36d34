import type { Domain } from '../wire'
import { payment } from './payment'

export const paymentCalls: Domain[] = [payment]
