import { LivePlayerStatus } from '@/common/enums/live'
import { dateFormat, isToday } from '@/common/pure/dates'
import { rightTime } from '@/common/pure/phoneClock'
import type { LiveRoom } from '@/services/content/live'
import { getImageUrlByGlobal } from '@/store/theme'

const { Waiting, OnAir, End } = LivePlayerStatus

/** What members are told of a room. No other room is for them. */
const phases = new Map<LivePlayerStatus | null, { statusLabel: string; icon: string }>([
  [Waiting, { statusLabel: '预告', icon: 'theme/icon_waiting.png' }],
  [OnAir, { statusLabel: '直播中', icon: 'theme/icon_playing.png' }],
  [End, { statusLabel: '回放', icon: 'theme/icon_review.png' }],
])

/** The rooms that members may see: those that the operator chose, or all of them. */
export const findRooms = (rooms: LiveRoom[], chosen: { id: string }[]) =>
  rooms.filter(
    ({ roomid, liveStatus }) =>
      phases.has(liveStatus) && (!chosen.length || chosen.some(({ id }) => id === String(roomid))),
  )

type Timed = Pick<LiveRoom, 'liveStatus' | 'startTime' | 'endTime'>

/** Whether a room is still to come, on air or over: by the clock, where its times are known. */
function phaseOf({ liveStatus, startTime, endTime }: Timed) {
  if (!startTime || !endTime) return liveStatus
  const now = rightTime() / 1000
  if (now > endTime) return End
  return now >= startTime ? OnAir : Waiting
}

export function transformEntity(room: Timed) {
  const phase = phaseOf(room)
  const { statusLabel, icon } = phases.get(phase) ?? {}
  const start = phase === Waiting && room.startTime ? room.startTime * 1000 : undefined
  return {
    statusLabel,
    statusIcon: icon && getImageUrlByGlobal(icon),
    titleLabel: start && `${dateFormat(isToday(start) ? '今日 HH:MM' : 'mm-dd HH:MM', start)} 开播`,
  }
}
