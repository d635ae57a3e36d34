import { dateFormat, mallNow } from '@/common/pure/dates'

export const ANY_TIME = '全部'

const lastDays = (count: number) => (now: Date) => [
  new Date(now.getFullYear(), now.getMonth(), now.getDate() - count),
  now,
]

const yearsAgo = (count: number) => (now: Date) => [
  new Date(now.getFullYear() - count, 0, 1),
  new Date(now.getFullYear() - count, 11, 31),
]

/** The first and the last day of each. */
const periods: Record<string, (now: Date) => Date[]> = {
  近一个月: lastDays(30),
  近三个月: lastDays(90),
  近半年: lastDays(183),
  今年: yearsAgo(0),
  去年: yearsAgo(1),
}

export const orderTimeTitles = [ANY_TIME, ...Object.keys(periods)]

export function timeQueryOf(title: string, now = mallNow()) {
  const [first, last] = periods[title]?.(now) ?? []
  return (
    first && {
      startTime: dateFormat('YYYY-mm-dd 00:00:00', first),
      endTime: dateFormat('YYYY-mm-dd 23:59:59', last),
    }
  )
}
