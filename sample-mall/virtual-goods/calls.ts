import './records/seeds'
import type { Domain } from '../wire'
import { virtualCategory } from './virtualCategory'
import { virtualCheckout } from './virtualCheckout'
import { virtualOrder } from './virtualOrder'

export const virtualGoodsCalls: Domain[] = [virtualCategory, virtualCheckout, virtualOrder]
