import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { dateFormat, mallNow } from '@/common/pure/dates'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { DatePickerView } from '@/components/pickers/DatePickerView'
import { dayWheels } from '@/components/pickers/dayWheels'
import { PickerBtnGroup } from '@/components/pickers/PickerBtnGroup'
import { PickGroup } from '@/components/pickers/PickGroup'
import { showToast } from '@/platform/overlays/toast'
import { useStore } from '@/store/store'
import { isSimplicityModalBackground } from '@/store/theme'

import { type ChosenRange, type DateChoice, dateChoices, nearestDay, toChosenRange } from './chosenRange'

interface Props {
  isOpen: boolean
  choice?: DateChoice
  onClose: () => void
  onConfirm: (range: ChosenRange) => void
}

type Field = 'start' | 'end'

const FIRST_DAY = new Date(1990, 0, 1)

/** The sheet in which a member picks the days of a log. It keeps them from one opening to the next. */
export function PointsInstruction({ isOpen, choice = 'points', onClose, onConfirm }: Props) {
  const look = useLook()
  const [today] = useState(() => mallNow())
  const [wheel, setWheel] = useState(today)
  const [dates, setDates] = useState<Partial<Record<Field, Date>>>({})
  const [active, setActive] = useState<Field>()
  const { start, end } = dates

  function activate(field: Field) {
    setActive(field)
    if (choice === 'points') setDates({ ...dates, [field]: wheel })
    else if (field === 'end' && start && end && end < start) setDates({ start, end: start })
  }

  function turn(date: Date) {
    setWheel(date)
    if (active) setDates({ ...dates, [active]: date })
  }

  function reset() {
    setDates({})
    setActive(undefined)
  }

  function confirm() {
    const range = toChosenRange(choice, start, end)
    if (!range) return void showToast({ title: '请选择起始时间' })
    onClose()
    onConfirm(range)
  }

  const box = (field: Field, placeholder: string) => (
    <DateBox
      text={dates[field] ? dateFormat(dateChoices[choice].field, dates[field]) : placeholder}
      isActive={active === field}
      isFilled={choice === 'points'}
      onPress={() => activate(field)}
    />
  )

  return (
    <BottomSheet title="选择时间" visible={isOpen} enableThemeBackground onLeave={onClose}>
      <View style={look.row}>
        {box('start', '开始时间')}
        <View style={look.dash} />
        {box('end', '结束时间')}
      </View>
      {choice === 'points' ? (
        <DayWheels value={wheel} lastYear={today.getFullYear()} onChange={turn} />
      ) : (
        <DatePickerView
          key={active}
          value={active && dates[active]}
          start={(active === 'end' && start) || FIRST_DAY}
          end={today}
          onChange={turn}
        />
      )}
      <PickerBtnGroup onReset={reset} onConfirm={confirm} />
    </BottomSheet>
  )
}

function DateBox(props: { text: string; isActive: boolean; isFilled: boolean; onPress: () => void }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const isOnPaint = useStore(isSimplicityModalBackground) && !props.isFilled
  const tone = props.isActive ? primary : isOnPaint && '#666666'
  return (
    <Pressable
      role="button"
      aria-selected={props.isActive}
      style={[
        look.box,
        props.isFilled && look.filled,
        !!tone && { borderColor: tone },
        props.isActive && { backgroundColor: hexToRgba(primary, 0.05) },
      ]}
      onPress={props.onPress}
    >
      <Text style={[look.date, !!tone && { color: tone }]}>{props.text}</Text>
    </Pressable>
  )
}

function DayWheels({
  value,
  lastYear,
  onChange,
}: {
  value: Date
  lastYear: number
  onChange: (date: Date) => void
}) {
  const [year, month, day] = [value.getFullYear(), value.getMonth() + 1, value.getDate()]
  return (
    <PickGroup
      optionsGroup={dayWheels([year, month, day], FIRST_DAY.getFullYear(), lastYear)}
      onChange={(turned) => onChange(nearestDay(turned[0] ?? year, turned[1] ?? month, turned[2] ?? day))}
    />
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 32 },
  box: {
    width: 306,
    minHeight: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 36,
    borderWidth: 2,
    borderColor: '#F6F6F6',
  },
  filled: { backgroundColor: '#F6F6F6' },
  date: { fontSize: 26, color: '#999999' },
  dash: { width: 18, height: 4, backgroundColor: '#999999' },
})
