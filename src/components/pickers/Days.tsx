import { memo, useMemo } from 'react'
import { View } from 'react-native'

import { parseDate } from '@/common/pure/dates'

import { createLook } from '../look'
import {
  type CalendarDayCell,
  FIRST_DATE,
  getDateListByMonth,
  getDateListByWeek,
  LAST_DATE,
} from './calendarDates'
import { type CalendarExtraInfo, type CalendarMark, Day, type DayOptions } from './Day'

type CalendarView = 'month' | 'week'

/** Date texts; both are "" at first, and the end while a second day is still to be chosen. */
export interface SelectedRange {
  start: string
  end: string
}

/** What a calendar hands to its grids as it was given. Dates are texts, "YYYY-MM-DD". */
export interface DaysOptions extends DayOptions {
  view?: CalendarView
  /** The week day of the first column. */
  startDay?: number
  /** Shows the range that two taps make. */
  isMultiSelect?: boolean
  marks?: CalendarMark[]
  extraInfo?: CalendarExtraInfo[]
  minDate?: string
  maxDate?: string
  /** When it names any days, only these can be chosen. */
  availableDates?: string[]
}

interface Props extends DaysOptions {
  /** A day of the month or week that shows. */
  date: string
  today: string
  selectedDate: string | string[]
  selectedRange: SelectedRange
  onClick?: (cell: CalendarDayCell) => void
  /** The period is out of sight. */
  'aria-hidden'?: boolean
}

/** The days of one month or week. */
export const Days = memo(function Days({
  date,
  today,
  view = 'month',
  startDay = 0,
  selectedDate,
  selectedRange: { start, end },
  isMultiSelect = false,
  marks,
  extraInfo,
  minDate = FIRST_DATE,
  maxDate = LAST_DATE,
  availableDates = [],
  onClick,
  'aria-hidden': isHidden,
  ...options
}: Props) {
  const look = useLook()
  const cells = useMemo(
    () => (view === 'week' ? getDateListByWeek : getDateListByMonth)(parseDate(date), startDay),
    [date, view, startDay],
  )
  return (
    <View aria-hidden={isHidden} style={look.days}>
      {cells.map((cell) => {
        const day = cell.fullDateStr
        const isInRange = isMultiSelect && end !== '' && start <= day && day <= end
        return (
          <Day
            key={day}
            value={cell}
            isToday={day === today}
            selected={cell.currentMonth && [selectedDate].flat().includes(day)}
            isInRange={isInRange}
            rangeStart={isInRange && day === start}
            rangeEnd={isInRange && day === end}
            disable={
              day < minDate || day > maxDate || (availableDates.length > 0 && !availableDates.includes(day))
            }
            mark={marks?.find(({ value }) => value === day)}
            extraInfo={extraInfo?.find(({ value }) => value === day)}
            onClick={onClick}
            tabIndex={isHidden ? -1 : 0}
            {...options}
          />
        )
      })}
    </View>
  )
})

const useLook = createLook({ days: { width: '100%', flexDirection: 'row', flexWrap: 'wrap' } })
