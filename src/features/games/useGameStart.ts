import { ActivitiesExecuteStatus } from '@/common/enums/game'
import { parseDate } from '@/common/pure/dates'
import { useDeadline } from '@/components/hooks/useDeadline'
import type { Load } from '@/components/hooks/useLoad'

import type { GameState } from './gameStatus'

/** By then the server has started the game too. */
const GRACE = 1000

/** Loads a game anew at its start, for whoever has opened the page before. */
export function useGameStart({ data, reload }: Pick<Load<GameState>, 'data' | 'reload'>) {
  const isComing = data?.executeStatus === ActivitiesExecuteStatus.NotStarted && data.startTime
  useDeadline(isComing ? parseDate(isComing).getTime() + GRACE : undefined, reload, Number.MAX_SAFE_INTEGER)
}
