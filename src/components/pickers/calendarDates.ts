import { dateFormat, mallNow, parseDate } from '@/common/pure/dates'

/** Week days are numbered from Sunday, which is 0. */
export const weekDays = ['日', '一', '二', '三', '四', '五', '六']

/** The bounds of a calendar that is given none. */
export const FIRST_DATE = '1970-01-01'
export const LAST_DATE = '2100-12-31'

export interface CalendarDayCell {
  /** The day of the month. */
  date: number
  /** Whether it belongs to the month that is shown; in a week, every day does. */
  currentMonth: boolean
  /** "YYYY-MM-DD" */
  fullDateStr: string
}

/** The last digits of a number, with zeros before them to the width. */
export const fillWithZero = (value: number, width: number) => String(value).padStart(width, '0').slice(-width)

export function formatDate(date: Date, kind?: 'day' | 'month'): string
export function formatDate(date: Date, kind: 'year'): number
export function formatDate(date: Date, kind = 'day') {
  if (kind === 'year') return date.getFullYear()
  return dateFormat(kind === 'month' ? 'YYYY - mm' : 'YYYY-mm-dd', date)
}

export const calcWeekDay = (day: number, count: number) => (day + count) % 7

export const getWeekDayList = (startDay: number) =>
  weekDays.map((_, column) => weekDays[calcWeekDay(startDay, column)]!)

export const addDays = (date: Date, count: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + count)

/** The same day of another month, or that month's last day when it is shorter. */
export function addMonths(date: Date, count: number) {
  const lastDay = new Date(date.getFullYear(), date.getMonth() + count + 1, 0)
  return addDays(lastDay, Math.min(date.getDate() - lastDay.getDate(), 0))
}

const startOfWeek = (date: Date, startDay: number) => addDays(date, -((date.getDay() - startDay + 7) % 7))

/** "2024 - 05-27~06-02": the end says no more than differs from the start. */
export function formatWeek(date: Date, startDay: number) {
  const start = startOfWeek(date, startDay)
  const end = addDays(start, 6)
  const isSameYear = start.getFullYear() === end.getFullYear()
  const isSameMonth = start.getMonth() === end.getMonth()
  const ending = dateFormat(isSameMonth ? 'dd' : isSameYear ? 'mm-dd' : 'YYYY-mm-dd', end)
  return `${dateFormat('YYYY - mm-dd', start)}~${ending}`
}

const makeCells = (first: Date, count: number, isCurrent: (day: Date) => boolean): CalendarDayCell[] =>
  Array.from({ length: count }, (_, index) => {
    const day = addDays(first, index)
    return { date: day.getDate(), currentMonth: isCurrent(day), fullDateStr: formatDate(day) }
  })

/** Six weeks from the one that holds the first of the month. */
export function getDateListByMonth(date: Date, startDay: number) {
  const first = new Date(date.getFullYear(), date.getMonth(), 1)
  return makeCells(startOfWeek(first, startDay), 42, (day) => day.getMonth() === first.getMonth())
}

export const getDateListByWeek = (date: Date, startDay: number) =>
  makeCells(startOfWeek(date, startDay), 7, () => true)

export const isDateInCurrentMonth = (dateText: string) =>
  formatDate(parseDate(dateText), 'month') === formatDate(mallNow(), 'month')
