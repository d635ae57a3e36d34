import { ActivitiesExecuteStatus } from '@/common/enums/game'
import { useAskWhenDue } from '@/components/hooks/useAskWhenDue'
import type { Load } from '@/components/hooks/useLoad'

import type { GameState } from './gameStatus'

/** Loads a game anew at its start, for whoever has opened the page before. */
export function useGameStart({ data, reload }: Pick<Load<GameState>, 'data' | 'reload'>) {
  const isComing = data?.executeStatus === ActivitiesExecuteStatus.NotStarted
  useAskWhenDue([isComing && data.startTime], reload)
}
