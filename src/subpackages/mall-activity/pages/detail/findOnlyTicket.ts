import { getActivityRoundDates, getActivityRoundInfos } from '@/services/activities/mallActivityDetail'
import type { Id } from '@/services/client'
import type { TicketCheckoutInfo } from '@/store/records/mallActivityCheckout'

export type OnlyTicket = Pick<TicketCheckoutInfo, 'round' | 'ticket'>

/** Of an activity that has one round with one kind of ticket. Else the member has to choose. */
export async function findOnlyTicket(activityId: Id): Promise<OnlyTicket | undefined> {
  const { data: dates } = await getActivityRoundDates(activityId)
  const roundIds = dates.flatMap((date) => date.roundIds ?? [])
  if (roundIds.length !== 1) return undefined
  const round = (await getActivityRoundInfos(activityId, roundIds.join(','))).data[0]
  const [ticket, ...others] = round?.tickets ?? []
  return round && ticket && !others.length ? { round, ticket } : undefined
}
