import { getActivityRoundDates, getActivityRoundInfos } from '@/services/activities/mallActivityDetail'
import type { Id } from '@/services/client'

import { priceTickets } from '../../tickets/ticketCheckout'

/** One priced ticket, where an activity has one round with one kind of ticket. Else the member has to choose. */
export async function findOnlyTicket(activityId: Id) {
  const { data: dates } = await getActivityRoundDates(activityId)
  const roundIds = dates?.flatMap((date) => date.roundIds ?? [])
  if (roundIds?.length !== 1) return undefined
  const round = (await getActivityRoundInfos(activityId, roundIds.join(','))).data?.[0]
  if (round?.tickets?.length !== 1) return undefined
  return priceTickets(activityId, { round, ticket: round.tickets[0]!, quantity: 1 })
}
