import type { Domain } from '../wire'
import { shareRecord } from './shareRecord'

export const distributionCalls: Domain[] = [shareRecord]
