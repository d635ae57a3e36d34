import { MallActivityStatus, MallActivityTicketType, MallActivityType } from '@/common/enums/mallActivity'
import { parseDate } from '@/common/pure/dates'
import { calcRemainingTime } from '@/common/pure/durations'
import type { MallActivityDetail } from '@/store/records/mallActivity'

type Told = string | null | undefined

export enum ActivityListLayout {
  List,
  Double,
}

export const ActivityStatusTextMap: Record<MallActivityStatus, string> = {
  [MallActivityStatus.NotStarted]: '未开始',
  [MallActivityStatus.Started]: '进行中',
  [MallActivityStatus.Complete]: '已结束',
}

export const transformStatusText = (status?: MallActivityStatus | null) =>
  (status && ActivityStatusTextMap[status]) || ''

/** What a member does to take part. */
export function getJoinText(type?: MallActivityType | null) {
  if (type === MallActivityType.SignUp) return '报名'
  return type === MallActivityType.Exhibition ? '购买' : ''
}

export const dateObj = (text: Told) => parseDate(text)

/** "1天02:03:04", and nothing once the time is up. */
export function formatTimeLeft(milliseconds: number) {
  if (!(milliseconds > 0)) return ''
  const { day, hour, minute, second } = calcRemainingTime(milliseconds)
  return `${day}天${hour}:${minute}:${second}`
}

/** The time left at this moment. One that runs on is `formatTimeLeft(useDeadline(text))`. */
export const getCountdownInfo = (text: Told) => formatTimeLeft(dateObj(text).getTime() - Date.now())

/** "09:30-17:00" */
export const formatDailyHours = (start: Told, end: Told) =>
  `${start?.slice(0, 5) ?? ''}-${end?.slice(0, 5) ?? ''}`

const dayWriters: Record<ActivityListLayout, (monthAndDay: string) => string> = {
  [ActivityListLayout.List]: (day) => `${day.replace('-', '月')}日`,
  [ActivityListLayout.Double]: (day) => day.replace('-', '.'),
}

/** "05月01日-05月03日 09:30-17:00", or "05.01-05.03 09:30-17:00". Rounds have hours of their own, so they get none. */
export function transformActivityTime(
  startDate: Told,
  endDate: Told,
  dailyStartTime: Told,
  dailyEndTime: Told,
  layout: ActivityListLayout,
  ticketType?: MallActivityTicketType | null,
) {
  const write = dayWriters[layout]
  if (!write) return '-'
  const days = new Set([startDate, endDate].flatMap((date) => (date ? write(date.slice(5, 10)) : [])))
  const dates = [...days].join('-')
  if (ticketType === MallActivityTicketType.Round) return dates
  return `${dates} ${formatDailyHours(dailyStartTime, dailyEndTime)}`
}

export function describeActivityTime({ basicInfo }: MallActivityDetail, layout: ActivityListLayout) {
  const { startTime, endTime, dailyStartTime, dailyEndTime } = basicInfo?.mallActivityTime ?? {}
  return transformActivityTime(
    startTime,
    endTime,
    dailyStartTime,
    dailyEndTime,
    layout,
    basicInfo?.ticketType,
  )
}
