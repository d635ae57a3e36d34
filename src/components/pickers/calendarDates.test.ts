import { parseDate } from '@/common/pure/dates'

import {
  addMonths,
  fillWithZero,
  formatDate,
  formatWeek,
  getDateListByMonth,
  getDateListByWeek,
  getWeekDayList,
} from './calendarDates'

const monthOf = (dateText: string, startDay: number) => getDateListByMonth(parseDate(dateText), startDay)

test.each([
  ['2022-05-16', 1, '2022-04-25', '2022-06-05'],
  ['2022-05-16', 0, '2022-05-01', '2022-06-11'],
  ['2021-02-01', 1, '2021-02-01', '2021-03-14'],
  ['2022-10-31', 0, '2022-09-25', '2022-11-05'],
])('the month of %s, in weeks from day %i on, shows %s to %s', (date, startDay, first, last) => {
  const cells = monthOf(date, startDay)
  expect(cells).toHaveLength(42)
  expect([cells[0]?.fullDateStr, cells.at(-1)?.fullDateStr]).toEqual([first, last])
  const shown = cells.filter((cell) => cell.currentMonth)
  expect(shown.every((cell) => cell.fullDateStr.startsWith(date.slice(0, 7)))).toBe(true)
  expect(shown.map((cell) => cell.date)).toEqual(shown.map((_, index) => index + 1))
})

test('a week ends on its Sunday when it begins on a Monday, also across months', () => {
  const cells = getDateListByWeek(parseDate('2024-06-02'), 1)
  expect([cells[0]?.fullDateStr, cells[6]?.fullDateStr]).toEqual(['2024-05-27', '2024-06-02'])
  expect(cells.every((cell) => cell.currentMonth)).toBe(true)
  expect(getWeekDayList(1).join('')).toBe('一二三四五六日')
})

test.each([
  ['2023-01-31', 1, '2023-02-28'],
  ['2024-01-31', 1, '2024-02-29'],
  ['2024-03-31', -1, '2024-02-29'],
  ['2024-12-15', 1, '2025-01-15'],
])('%s moved by %i months is %s', (date, count, moved) => {
  expect(formatDate(addMonths(parseDate(date), count))).toBe(moved)
})

test('numbers and dates as the calendar writes them', () => {
  expect([fillWithZero(5, 2), fillWithZero(2024, 2)]).toEqual(['05', '24'])
  expect(formatDate(parseDate('2024-05-03'), 'month')).toBe('2024 - 05')
  const weeks = ['2024-05-15', '2024-06-02', '2025-01-01'].map((day) => formatWeek(parseDate(day), 1))
  expect(weeks).toEqual(['2024 - 05-13~19', '2024 - 05-27~06-02', '2024 - 12-30~2025-01-05'])
})
