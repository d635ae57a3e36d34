import { ago, days } from '../../clock'
import { memberIds } from '../../member/memberIds'
import { activityIds } from './activities'
import { seedTicketOrder } from './ticketOrders'

// She is expected today and tomorrow.
seedTicketOrder(memberIds.linXia, 8501, activityIds.free, ago(days(2)))
seedTicketOrder(memberIds.linXia, 8502, activityIds.forPoints, ago(days(1)))
