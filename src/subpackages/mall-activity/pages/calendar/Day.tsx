import { Pressable, Text, View } from 'react-native'

import { dateFormat, mallNow } from '@/common/pure/dates'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { type CalendarDayCell, formatDate } from '@/components/pickers/calendarDates'

interface Props {
  value: CalendarDayCell
  selected: boolean
  /** Its place among the marks; -1 without a mark. */
  markIndex: number
  onClick: (cell: CalendarDayCell) => void
}

export function Day({ value, selected, markIndex, onClick }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const isMarked = markIndex !== -1
  const plain = value.currentMonth ? '#000000' : 'rgba(0, 0, 0, 0.3)'
  const unselected = value.fullDateStr === formatDate(mallNow()) ? primary : plain
  return (
    <Pressable
      role="button"
      aria-label={`${dateFormat('m月d日', value.fullDateStr)}${isMarked ? '，有活动' : ''}`}
      aria-selected={selected}
      style={look.cell}
      onPress={() => onClick(value)}
    >
      <View style={[look.circle, selected && { backgroundColor: primary }]}>
        <Text style={[look.number, { color: selected ? '#FFFFFF' : unselected }]}>{value.date}</Text>
      </View>
      {isMarked && <View style={[look.dot, { backgroundColor: primary }]} />}
    </Pressable>
  )
}

const useLook = createLook({
  cell: { flex: 1, height: 80, marginBottom: 18, alignItems: 'center' },
  circle: { width: 80, height: 80, borderRadius: 40, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 28 },
  dot: { position: 'absolute', bottom: 4, width: 8, height: 8, borderRadius: 4 },
})
