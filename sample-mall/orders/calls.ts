import './records/seeds'
import type { Domain } from '../wire'
import { order } from './order'

export const ordersCalls: Domain[] = [order]
