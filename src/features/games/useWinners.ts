import type { ActivityEventType } from '@/common/enums/campaign'
import type { OnFailure } from '@/components/hooks/onFailure'
import type { Id } from '@/services/client'
import { getLotteryActivitiesRewardRecord } from '@/services/games/lottery'

import { useGameLoad } from './useGameLoad'

interface Options {
  eventType?: ActivityEventType
  onFailure?: OnFailure
}

async function loadWinners(id: Id, eventType?: ActivityEventType) {
  const { data } = await getLotteryActivitiesRewardRecord({ id, page: 1, perPage: 12, eventType })
  return data.result
}

/** The latest winners of a game. Without an id nothing is loaded, also by `reload`. */
export const useWinners = (id: Id | false | null | undefined, { eventType, onFailure }: Options = {}) =>
  useGameLoad(!!id && (() => loadWinners(id, eventType)), [id], onFailure, { keep: true })
