import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { PickerBtnGroup } from '@/components/pickers/PickerBtnGroup'
import { PickGroup } from '@/components/pickers/PickGroup'
import { showToast } from '@/platform/overlays/toast'

import { type Day, dayOf, labelOf, periodBetween, type Validity, wheelsAt, withinMonth } from './validity'

type End = 'start' | 'end'

interface Labels extends Partial<Record<End, Day>> {
  /** The one that the wheels write to. */
  active?: End
}

interface Props {
  visible: boolean
  onClose: () => void
  onChange: (validity?: Validity) => void
}

/** Chooses how long the identity card is valid. It opens again as it was left. */
export function ValiditySheet({ visible, onClose, onChange }: Props) {
  const look = useLook()
  const [today] = useState(() => dayOf(new Date()))
  const [wheels, setWheels] = useState(today)
  const [{ start, end, active }, setLabels] = useState<Labels>({})

  const write = (label: End, day: Day) => setLabels((before) => ({ ...before, [label]: day, active: label }))

  function onTurn([year = wheels[0], month = wheels[1], day = wheels[2]]: (number | undefined)[]) {
    const turned = withinMonth([year, month, day])
    setWheels(turned)
    if (active) write(active, turned)
  }

  function onConfirm() {
    if (end && !start) return showToast({ title: '请选择开始日期' })
    onChange(start && periodBetween(start, end ?? today))
    onClose()
  }

  return (
    <BottomSheet title="身份证有效期" visible={visible} onLeave={onClose}>
      <View style={look.row}>
        <DayLabel
          name="开始日期"
          day={start}
          isActive={active === 'start'}
          onPress={() => write('start', wheels)}
        />
        <View style={look.dash} />
        <DayLabel
          name="结束日期"
          day={end}
          isActive={active === 'end'}
          onPress={() => write('end', wheels)}
        />
      </View>
      <PickGroup optionsGroup={wheelsAt(wheels, today)} height={250} onChange={onTurn} />
      <PickerBtnGroup onReset={() => setLabels({})} onConfirm={onConfirm} />
    </BottomSheet>
  )
}

interface LabelProps {
  name: string
  day?: Day
  isActive: boolean
  onPress: () => void
}

function DayLabel({ name, day, isActive, onPress }: LabelProps) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  return (
    <Pressable
      role="radio"
      aria-checked={isActive}
      aria-label={day ? `${name} ${labelOf(day)}` : name}
      style={[look.label, isActive && { borderColor: color, backgroundColor: hexToRgba(color, 0.05) }]}
      onPress={onPress}
    >
      <Text style={[look.text, isActive && { color }]}>{day ? labelOf(day) : name}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 24,
    paddingHorizontal: 32,
  },
  dash: { width: 20, height: 2, backgroundColor: '#999' },
  label: {
    width: 310,
    minHeight: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: '#f6f6f6',
    borderRadius: 36,
    backgroundColor: '#f6f6f6',
  },
  text: { fontSize: 28, color: '#999999' },
})
