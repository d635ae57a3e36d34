import './records/cartSeeds'
import type { Domain } from '../wire'
import { address } from './address'
import { cart } from './cart'
import { checkout } from './checkout'
import { orderPlacing } from './orderPlacing'

export const checkoutCalls: Domain[] = [address, cart, checkout, orderPlacing]
