import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { parseDate } from '@/common/pure/dates'
import { createLook } from '@/components/look'
import { addMonths, formatDate, getWeekDayList } from '@/components/pickers/calendarDates'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { getImageUrlByGlobal } from '@/store/theme'

import { Days, type Mark } from './Days'

interface Props {
  marks?: Mark[]
  /** "YYYY-mm-dd", or several. When it changes, its month shows. */
  selectedDate?: string | string[]
  startDay?: number
  onDayClick: (day: { value: string }) => void
}

const monthOf = (day: string) => (day ? parseDate(day) : new Date())

export function MallActivityCalendar({ marks = [], selectedDate = '', startDay = 0, onDayClick }: Props) {
  const look = useLook()
  const [selected = ''] = [selectedDate].flat()
  const [shown, setShown] = useState(() => ({ selected, month: monthOf(selected) }))
  if (shown.selected !== selected) setShown({ selected, month: monthOf(selected) })
  const turn = (count: number) => setShown({ selected, month: addMonths(shown.month, count) })

  return (
    <View style={look.calendar}>
      <View style={look.controls}>
        <Turn label="上个月" isBack onPress={() => turn(-1)} />
        <Text style={look.month}>{formatDate(shown.month, 'month')}</Text>
        <Turn label="下个月" onPress={() => turn(1)} />
      </View>
      <View style={look.weekDays}>
        {getWeekDayList(startDay).map((name) => (
          <Text key={name} style={look.weekDay}>
            {name}
          </Text>
        ))}
      </View>
      <Days
        date={shown.month}
        startDay={startDay}
        marks={marks}
        selectedDate={selectedDate}
        onClick={({ fullDateStr }) => onDayClick({ value: fullDateStr })}
      />
    </View>
  )
}

function Turn({ label, isBack, onPress }: { label: string; isBack?: boolean; onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable role="button" aria-label={label} style={look.turn} onPress={onPress}>
      <View style={[look.arrow, isBack && look.mirrored]}>
        <BackgroundImage
          src={getImageUrlByGlobal('mall-activity/icon-calendar-arrow-right.png')}
          resizeMode="contain"
        />
      </View>
    </Pressable>
  )
}

const useLook = createLook({
  calendar: { width: 686 },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  month: { fontSize: 32, fontVariant: ['tabular-nums'], color: '#000' },
  turn: { paddingHorizontal: 28, paddingVertical: 16 },
  arrow: { width: 24, height: 24 },
  mirrored: { transform: [{ scaleX: -1 }] },
  weekDays: { flexDirection: 'row', marginVertical: 32 },
  weekDay: { flex: 1, fontSize: 28, lineHeight: 64, textAlign: 'center', color: '#999999' },
})
