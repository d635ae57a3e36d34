import { dateFormat, mallNow } from '@/common/pure/dates'
import { type ChosenRange, toTimeQuery } from '@/features/points/dates/chosenRange'
import type { Period } from '@/services/receipts/consumption'

export type Preset = 'CurrentMonth' | 'LastThreeMonth' | 'LastYear'
export type Tab = Preset | 'Custom'

export const tabs: { status: Tab; title: string }[] = [
  { status: 'CurrentMonth', title: '本月' },
  { status: 'LastThreeMonth', title: '近三月' },
  { status: 'LastYear', title: '近一年' },
  { status: 'Custom', title: '自定义' },
]

/** A day that the earlier month lacks runs on into the next one. */
export function getTimeRange(preset: Preset, today = mallNow()): Period {
  const monthsBack = (months: number, day = today.getDate()) =>
    new Date(today.getFullYear(), today.getMonth() - months, day)
  const starts = { CurrentMonth: monthsBack(0, 1), LastThreeMonth: monthsBack(3), LastYear: monthsBack(12) }
  return { startTime: dateFormat('YYYY-mm-dd', starts[preset]), endTime: dateFormat('YYYY-mm-dd', today) }
}

export const datePart = (moment?: string | null) => moment?.split(' ')[0] ?? ''

/** These calls take days, without a time. */
export function toPeriod(range: ChosenRange): Period {
  const { startTime, endTime } = toTimeQuery(range)
  return { startTime: datePart(startTime), endTime: datePart(endTime) }
}
