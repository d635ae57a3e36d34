import { Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native'

import { createLook } from '../look'
import { MonthPicker } from './MonthPicker'

export interface CalendarControllerOptions {
  hideArrow?: boolean
  disableMonthPicker?: boolean
  pickerRowStyle?: StyleProp<ViewStyle>
  datePickerStyle?: StyleProp<TextStyle>
  leftArrowStyle?: StyleProp<TextStyle>
  rightArrowStyle?: StyleProp<TextStyle>
}

interface Props extends CalendarControllerOptions {
  /** Names the month or week that shows. */
  text: string
  unit: '月' | '周'
  date: Date
  start?: Date
  end?: Date
  /** By 1 to the next month or week, by -1 to the one before. */
  onMove: (step: 1 | -1) => void
  onChooseMonth: (month: Date) => void
}

/** The row above a calendar that tells what shows, and leads elsewhere. */
export function CalendarController({
  text,
  unit,
  date,
  start,
  end,
  hideArrow,
  disableMonthPicker,
  pickerRowStyle,
  datePickerStyle,
  leftArrowStyle,
  rightArrowStyle,
  onMove,
  onChooseMonth,
}: Props) {
  const look = useLook()
  const arrow = (label: string, sign: string, style: StyleProp<TextStyle>, step: 1 | -1) =>
    !hideArrow && (
      <Pressable role="button" aria-label={label} onPress={() => onMove(step)}>
        <Text style={[look.arrow, style]}>{sign}</Text>
      </Pressable>
    )
  return (
    <View style={[look.controller, pickerRowStyle]}>
      {arrow(`上一${unit}`, '《', leftArrowStyle, -1)}
      <MonthPicker
        value={date}
        start={start}
        end={end}
        disabled={disableMonthPicker}
        onChange={onChooseMonth}
      >
        <Text style={[look.period, datePickerStyle]}>{text}</Text>
      </MonthPicker>
      {arrow(`下一${unit}`, '》', rightArrowStyle, 1)}
    </View>
  )
}

const useLook = createLook({
  controller: {
    minHeight: 90,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(238, 42, 132, 0.05)',
  },
  period: { paddingHorizontal: 24, fontSize: 32, lineHeight: 90, fontWeight: 500, color: '#000' },
  arrow: { paddingHorizontal: 32, fontSize: 32, lineHeight: 90, fontWeight: 'bold', color: '#cececa' },
})
