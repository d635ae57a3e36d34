import { ActivitiesExecuteStatus } from '@/common/enums/game'
import { dateFormat } from '@/common/pure/dates'
import { useAfterLoad } from '@/components/hooks/useAfterLoad'
import type { Load } from '@/components/hooks/useLoad'
import { showToast } from '@/platform/overlays/toast'

/** Every game has an enumeration of its own for the same texts. */
export interface GameState {
  executeStatus?: string | null
  startTime?: string | null
}

export const ENDED = '活动已结束'
const SOLD_OUT = '活动太火爆啦，奖品已领光，更多活动敬请期待'

export const startsAtText = (startTime?: string | null) =>
  `活动将于${dateFormat('m月d日 HH:MM', startTime)}开始，敬请期待`

export const isGameRunning = (game?: GameState | null) =>
  game?.executeStatus === ActivitiesExecuteStatus.Started

/** Why nobody can draw. */
export function statusMessageOf({ executeStatus, startTime }: GameState) {
  if (executeStatus === ActivitiesExecuteStatus.NotStarted) return startsAtText(startTime)
  if (executeStatus === ActivitiesExecuteStatus.SellOut) return SOLD_OUT
  if (executeStatus === ActivitiesExecuteStatus.Complete) return ENDED
  return undefined
}

/** Tells why nobody can draw: once, and not at each answer that says the same. */
export const useStatusNotice = ({ data, loading }: Pick<Load<GameState>, 'data' | 'loading'>) =>
  useAfterLoad({ data: data && statusMessageOf(data), loading }, (title) => showToast({ title }))
