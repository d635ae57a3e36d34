/** Records keep moments as milliseconds. Days and texts are those of the mall's own time zone, wherever this runs. */
export type Moment = number

export interface Period {
  startsAt: Moment
  endsAt: Moment
}

export const minutes = (count: number) => count * 60_000
export const hours = (count: number) => minutes(count * 60)
export const days = (count: number) => hours(count * 24)

const zone = hours(8)

export const fromNow = (span: number): Moment => Date.now() + span
export const ago = (span: number): Moment => Date.now() - span

/** "2025-03-01 18:20:00" */
export const timeText = (moment: Moment = Date.now()) =>
  new Date(moment + zone).toISOString().slice(0, 19).replace('T', ' ')

/** "2025-03-01" */
export const dayText = (moment: Moment = Date.now()) => timeText(moment).slice(0, 10)

/** Reads what `timeText` and `dayText` write. */
export const momentOf = (text: string): Moment =>
  Date.parse(`${text.slice(0, 10)}T${text.slice(11) || '00:00'}+08:00`)

/** A time of the day: `onDay(1, '19:30')` is tomorrow evening. */
export const onDay = (offset: number, time = '00:00') => momentOf(`${dayText(fromNow(days(offset)))} ${time}`)

/** `during(-hours(1), days(2))` began an hour ago and ends in two days. */
export const during = (start: number, end: number): Period => ({
  startsAt: fromNow(start),
  endsAt: fromNow(end),
})

/** Whole days, counted from today: `onDays(0, 0)` is today. */
export const onDays = (first: number, last: number): Period => ({
  startsAt: onDay(first),
  endsAt: onDay(last, '23:59:59'),
})

export type Phase = 'coming' | 'running' | 'over'

export function phaseOf({ startsAt = -Infinity, endsAt = Infinity }: Partial<Period>): Phase {
  if (Date.now() < startsAt) return 'coming'
  return Date.now() < endsAt ? 'running' : 'over'
}

/** What most activities call their phases on the wire. */
export const executeStatuses = { coming: 'NOT_STARTED', running: 'STARTED', over: 'COMPLETE' }

export const isRunning = (period: Partial<Period>) => phaseOf(period) === 'running'

export const secondsUntil = (moment: Moment) => Math.max(0, Math.ceil((moment - Date.now()) / 1000))
