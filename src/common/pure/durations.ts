import { type Moment, parseDate } from './dates'

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

export const pad = (number: number) => (number < 10 ? `0${number}` : String(number))

/** Two digits for a clock; "00" for anything that is no number. */
export const fillGap = (value: unknown) => (typeof value === 'number' && value >= 0 ? pad(value) : '00')

const clockOf = (milliseconds: number) => ({
  hour: pad(Math.floor((milliseconds % DAY) / HOUR)),
  minute: pad(Math.floor((milliseconds % HOUR) / MINUTE)),
  second: pad(Math.floor((milliseconds % MINUTE) / SECOND)),
})

/** With `allHours` the hours hold the days too. */
export function calcRemainingTime(milliseconds: number, allHours = false) {
  if (!(milliseconds >= SECOND)) return { day: '0', hour: '00', minute: '00', second: '00' }
  const clock = clockOf(milliseconds)
  if (allHours) clock.hour = pad(Math.floor(milliseconds / HOUR))
  return { day: String(Math.floor(milliseconds / DAY)), ...clock }
}

/** The time that is left until a moment. */
export function getCountdownInfo(target: Moment) {
  const left = parseDate(target).getTime() - Date.now()
  if (!(left > 0)) return { day: '00', hour: '00', minute: '00', second: '00' }
  return { day: String(Math.floor(left / DAY)), ...clockOf(left) }
}

export function formatSeconds(seconds: number) {
  const { hour, minute, second } = clockOf(seconds * SECOND)
  return { days: Math.floor((seconds * SECOND) / DAY), hours: hour, minutes: minute, seconds: second }
}

/** "01:02:05" with ":" as the separator, "1小时2分钟5秒" without one. */
export function secondToDate(seconds: number, separator?: string) {
  const hours = Math.floor(seconds / 3600)
  const minutes = Math.floor(seconds / 60) % 60
  const rest = Math.floor(seconds % 60)
  if (separator) return [hours, minutes, rest].map(fillGap).join(separator)
  return [hours && `${hours}小时`, minutes && `${minutes}分钟`, rest && `${rest}秒`].filter(Boolean).join('')
}

/** How long something takes, for example "1天5分钟". */
export function timeDiff(start: Moment, end: Moment) {
  const time = parseDate(end).getTime() - parseDate(start).getTime()
  const days = Math.floor(time / DAY)
  const hours = Math.floor((time % DAY) / HOUR)
  const minutes = Math.floor((time % HOUR) / MINUTE)
  return `${days > 0 ? `${days}天` : ''}${hours > 0 ? `${hours}小时` : ''}${minutes}分钟`
}
