import { dateFormat, mallNow } from '@/common/pure/dates'

/** All of time, or a label with the first and the last day as "2024-05-06". */
export type ChosenRange = '全部' | [label: string, days: [start: string, end: string]]

/** How the date sheet of points differs from that of gold. */
export const dateChoices = {
  points: { field: 'YYYY年mm月dd日', label: 'YYYY.mm.dd', putsInOrder: true },
  gold: { field: 'YYYY-mm-dd', label: 'YYYY-mm-dd', putsInOrder: false },
}

export type DateChoice = keyof typeof dateChoices

const dayOf = (date: Date) => dateFormat('YYYY-mm-dd', date)

/** A range without an end ends today. An end without a start is no range. */
export function toChosenRange(choice: DateChoice, start?: Date, end?: Date): ChosenRange | undefined {
  if (!start) return end ? undefined : '全部'
  const { label, putsInOrder } = dateChoices[choice]
  const until = end ?? mallNow()
  const [first, last] = putsInOrder && dayOf(start) > dayOf(until) ? [until, start] : [start, until]
  return [`${dateFormat(label, first)}-${dateFormat(label, last)}`, [dayOf(first), dayOf(last)]]
}

/** As the back end wants it. */
export const toTimeQuery = (range: ChosenRange) =>
  range === '全部'
    ? { startTime: '1990-01-01 00:00:00', endTime: '9999-12-12 23:59:59' }
    : { startTime: `${range[1][0]} 00:00:00`, endTime: `${range[1][1]} 23:59:59` }

/** The 31st becomes the last day of a shorter month, and never a day of the next. */
export const nearestDay = (year: number, month: number, day: number) =>
  new Date(year, month - 1, Math.min(day, new Date(year, month, 0).getDate()))
