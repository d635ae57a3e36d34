import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'

import { type CalendarDayCell, getDateListByMonth } from '@/components/pickers/calendarDates'

import { Day } from './Day'

/** A day with activities, "YYYY-mm-dd". */
export interface Mark {
  value: string
}

interface Props {
  /** Any day of the month. */
  date: Date
  startDay: number
  marks: Mark[]
  selectedDate: string | string[]
  onClick: (cell: CalendarDayCell) => void
}

/** The six weeks around a month. */
export function Days({ date, startDay, marks, selectedDate, onClick }: Props) {
  const weeks = useMemo(() => {
    const cells = getDateListByMonth(date, startDay)
    return Array.from({ length: cells.length / 7 }, (_, week) => cells.slice(week * 7, week * 7 + 7))
  }, [date, startDay])
  const marked = marks.map(({ value }) => value)
  const selected = [selectedDate].flat()

  return weeks.map((cells, week) => (
    <View key={week} style={styles.week}>
      {cells.map((cell) => (
        <Day
          key={cell.fullDateStr}
          value={cell}
          selected={selected.includes(cell.fullDateStr)}
          markIndex={marked.indexOf(cell.fullDateStr)}
          onClick={onClick}
        />
      ))}
    </View>
  ))
}

const styles = StyleSheet.create({ week: { flexDirection: 'row' } })
