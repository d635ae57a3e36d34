import './records/seeds'
import type { Domain } from '../wire'
import { giftReservation } from './giftReservation'
import { serviceReservation } from './serviceReservation'

export const reservationsCalls: Domain[] = [giftReservation, serviceReservation]
