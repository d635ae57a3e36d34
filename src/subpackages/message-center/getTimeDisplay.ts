import { mallMoment } from '@/common/pure/dates'

const MINUTE = 60
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

/** How old a message is, in words; after three days, its date. */
export function getTimeDisplay(time?: string | null) {
  const age = (Date.now() - mallMoment(time)) / 1000
  if (!time || Number.isNaN(age)) return ''
  if (age <= 10 * MINUTE) return '刚刚'
  if (age <= HOUR) return `${Math.floor(age / MINUTE)}分钟前`
  if (age <= DAY) return `${Math.floor(age / HOUR)}小时前`
  if (age <= 3 * DAY) return `${Math.floor(age / DAY)}天前`
  return time.slice(0, 11)
}
