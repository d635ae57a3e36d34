import { leapYearDays } from '@/common/pure/dates'
import { fillGap } from '@/common/pure/durations'
import { dayWheels } from '@/components/pickers/dayWheels'

/** January is 1. */
export type Day = [year: number, month: number, day: number]

export type Validity = [start: Day, end: Day]

export const dayOf = (date: Date): Day => [date.getFullYear(), date.getMonth() + 1, date.getDate()]

export const writeDay = ([year, month, day]: Day, separator: string) =>
  [year, fillGap(month), fillGap(day)].join(separator)

export const labelOf = ([year, month, day]: Day) => `${year}年${fillGap(month)}月${fillGap(day)}日`

export const describeValidity = (validity?: Validity) =>
  validity?.map((day) => writeDay(day, '.')).join('-') ?? ''

/** The earlier day first, whichever was given first. */
export const periodBetween = (one: Day, other: Day): Validity =>
  writeDay(one, '') > writeDay(other, '') ? [other, one] : [one, other]

/** The 31st becomes the last day of a shorter month. */
export const withinMonth = ([year, month, day]: Day): Day => [
  year,
  month,
  Math.min(day, leapYearDays(month, year).length),
]

const FIRST_YEAR = 1976
const YEARS_AHEAD = 20

export const wheelsAt = (day: Day, [thisYear]: Day) => dayWheels(day, FIRST_YEAR, thisYear + YEARS_AHEAD)
