import type { ActivityEventType } from '@/common/enums/campaign'
import { AvailableTimesType } from '@/common/enums/game'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoad } from '@/components/hooks/useLoad'
import type { Id } from '@/services/client'
import { getLotteryActivitiesMineLotteryTimes, type LotteryTimes } from '@/services/games/lottery'

export interface Chances extends LotteryTimes {
  /** The server has not said what sharing can still earn; the count reads 0 then. */
  isShareCountMissing?: boolean
}

/** A visitor's, and everybody's until the server has answered. */
export const noChances: LotteryTimes = {
  availableTimes: 0,
  availableTimesType: AvailableTimesType.Everyone,
  shareAvailableTimes: 0,
  pointExchangeAvailableTimes: 0,
  shorts: [],
}

/** "今日" for chances that are counted anew each day. */
export const todayIfDaily = ({ availableTimesType }: Pick<LotteryTimes, 'availableTimesType'>) =>
  availableTimesType === AvailableTimesType.EveryoneDaily ? '今日' : ''

async function loadChances(id: Id, eventType: ActivityEventType): Promise<Chances> {
  const { data } = await getLotteryActivitiesMineLotteryTimes({ id, eventType })
  return {
    ...data,
    availableTimes: data.availableTimes ?? 0,
    shareAvailableTimes: data.shareAvailableTimes ?? 0,
    isShareCountMissing: typeof data.shareAvailableTimes !== 'number',
    pointExchangeAvailableTimes: data.pointExchangeAvailableTimes ?? 0,
  }
}

/** The member's chances in a game. Nothing is asked for a visitor. */
export function useChances(id: Id | undefined, eventType: ActivityEventType) {
  const isMember = useIsLoggedIn()
  return useLoad(isMember && !!id && (() => loadChances(id, eventType)), [id, eventType])
}
