import { LivePlayerStatus } from '@/common/enums/live'
import { dateFormat, isToday } from '@/common/pure/dates'
import type { LiveRoom } from '@/services/content/live'
import { getImageUrlByGlobal } from '@/store/theme'

const shownStatuses = [LivePlayerStatus.OnAir, LivePlayerStatus.Waiting, LivePlayerStatus.End]

/** The rooms that members may see: those that the operator chose, or all of them. */
export const findRooms = (rooms: LiveRoom[], chosen: { id: string }[]) =>
  rooms.filter(
    ({ roomid, liveStatus }) =>
      shownStatuses.includes(liveStatus) &&
      (!chosen.length || chosen.some(({ id }) => id === String(roomid))),
  )

/** Whether a room is still to come, on air or over, by the clock of the phone. */
export function transformEntity({ startTime, endTime }: Pick<LiveRoom, 'startTime' | 'endTime'>) {
  const [now, start, end] = [Date.now(), startTime * 1000, endTime * 1000]
  if (now > end) return { statusLabel: '回放', statusIcon: getImageUrlByGlobal('theme/icon_review.png') }
  if (now >= start)
    return { statusLabel: '直播中', statusIcon: getImageUrlByGlobal('theme/icon_playing.png') }
  return {
    statusLabel: '预告',
    statusIcon: getImageUrlByGlobal('theme/icon_waiting.png'),
    titleLabel: `${isToday(start) ? dateFormat('今日 HH:MM', start) : dateFormat('mm-dd HH:MM', start)} 开播`,
  }
}
