import { formatDate } from '@/components/pickers/calendarDates'

/** Six months back and six ahead. A day that such a month lacks runs on into the next one. */
export function getMarksWindow(today: Date): [start: string, end: string] {
  const monthsAway = (count: number) =>
    formatDate(new Date(today.getFullYear(), today.getMonth() + count, today.getDate()))
  return [monthsAway(-6), monthsAway(6)]
}
