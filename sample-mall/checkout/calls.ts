import type { Domain } from '../wire'
import { address } from './address'

export const checkoutCalls: Domain[] = [address]
