import './records/seeds'
import './records/caseSeeds'
import type { Domain } from '../wire'
import { depositOrder } from './depositOrder'
import { order } from './order'
import { reason } from './reason'

export const ordersCalls: Domain[] = [depositOrder, reason, order]
