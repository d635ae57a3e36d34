import type { Domain } from '../wire'
import { carpark } from './carpark'
import { carparkCheckout } from './carparkCheckout'
import { carparkOrder } from './carparkOrder'
import { operatorSite } from './operatorSite'

// The checkout's "carpark_orders/carpark_coupons" must not be taken for an order's id.
export const parkingCalls: Domain[] = [carpark, carparkCheckout, carparkOrder, operatorSite]
