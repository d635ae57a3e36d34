import type { Domain } from '../wire'
import { application } from './application'
import { bankCard } from './bankCard'
import { commission } from './commission'
import { contract } from './contract'
import { shareRecord } from './shareRecord'

export const distributionCalls: Domain[] = [application, bankCard, commission, contract, shareRecord]
