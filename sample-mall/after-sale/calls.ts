import type { Domain } from '../wire'
import { afterSale } from './afterSale'

export const afterSaleCalls: Domain[] = [afterSale]
