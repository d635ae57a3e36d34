import './records/seeds'
import type { Domain } from '../wire'
import { activityLists } from './activityLists'
import { myTickets } from './myTickets'

export const activitiesCalls: Domain[] = [activityLists, myTickets]
