import { useState } from 'react'

import { MallActivityTicketType } from '@/common/enums/mallActivity'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { getActivityRoundInfos } from '@/services/activities/mallActivityDetail'
import type { Id } from '@/services/client'
import type { MallActivityDetail } from '@/store/records/mallActivity'
import type {
  MallActivityRound,
  MallActivityTicket,
  TicketRoundDateInfo,
} from '@/store/records/mallActivityCheckout'

import { findAvailableTicketRound, findFirstDateIndex, getAvailableTicket } from '../../tickets/ticketRules'

export type RoundChoice = ReturnType<typeof useRoundChoice>

/** The chosen date, round and ticket. What the member has not chosen is the first that can be had. */
export function useRoundChoice(activity: MallActivityDetail, dates: TicketRoundDateInfo[]) {
  const isTicketTypeActivity = activity.basicInfo?.ticketType === MallActivityTicketType.Activity
  const [chosen, choose] = useState<{ dateIndex: number; roundId?: Id; ticketId?: Id }>(() => ({
    dateIndex: isTicketTypeActivity ? 0 : findFirstDateIndex(dates),
  }))
  const { dateIndex } = chosen
  const date = dates[dateIndex]

  // A purchase lowers the stock and what the member may still buy, so they are looked at again at each return.
  const load = useLoadOnShow(
    async () => (await getActivityRoundInfos(activity.id, date?.roundIds?.join(','))).data ?? [],
    [dateIndex],
  )
  const rounds = load.data ?? []
  const round = isTicketTypeActivity
    ? rounds[0]
    : (rounds.find(({ id }) => id === chosen.roundId) ?? findAvailableTicketRound(rounds))
  const ticket =
    round?.tickets?.find(({ id, availableStock }) => id === chosen.ticketId && availableStock) ??
    getAvailableTicket(round)

  return {
    isTicketTypeActivity,
    dateIndex,
    date,
    load,
    rounds,
    round,
    ticket,
    onDateIndexChange(index: number) {
      if (index !== dateIndex) choose({ dateIndex: index })
      else if (!rounds.length) void load.reload()
    },
    onRoundClick: ({ id }: MallActivityRound) => choose({ dateIndex, roundId: id }),
    onTicketClick: ({ id }: MallActivityTicket) => choose({ dateIndex, roundId: round?.id, ticketId: id }),
  }
}
