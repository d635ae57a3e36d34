import type { Domain } from '../wire'
import { live } from './live'

export const contentCalls: Domain[] = [live]
