import './records/seeds'
import type { Domain } from '../wire'
import { activityDetail } from './activityDetail'
import { activityLists } from './activityLists'
import { myTickets } from './myTickets'
import { ticketPurchase } from './ticketPurchase'

// Fixed addresses come before those that end in an id.
export const activitiesCalls: Domain[] = [activityLists, activityDetail, ticketPurchase, myTickets]
