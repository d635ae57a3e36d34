import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { createLook } from '@/components/look'

interface Props<Value> {
  options: { label: string; value: Value }[]
  value?: Value
  onChange?: (value: Value) => void
}

export function RadioButtonGroup<Value extends string>({ options, value, onChange }: Props<Value>) {
  const look = useLook()
  return (
    <View role="radiogroup" style={look.group}>
      {options.map((option) => (
        <RadioButton
          key={option.value}
          label={option.label}
          checked={option.value === value}
          onPress={() => option.value !== value && onChange?.(option.value)}
        />
      ))}
    </View>
  )
}

interface ButtonProps {
  label: string
  checked: boolean
  /** How strongly the checked one is filled. */
  tint?: number
  style?: StyleProp<ViewStyle>
  onPress: () => void
}

export function RadioButton({ label, checked, tint = 0.05, style, onPress }: ButtonProps) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  return (
    <Pressable
      role="radio"
      aria-checked={checked}
      {...useTouchArea()}
      style={[look.pill, style, checked && { borderColor: color, backgroundColor: hexToRgba(color, tint) }]}
      onPress={onPress}
    >
      <Text style={[look.label, checked && { color }]}>{label}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  group: { flexDirection: 'row', flexWrap: 'wrap', gap: 24, marginBottom: 16 },
  pill: {
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 32,
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: 36,
    backgroundColor: '#f6f6f6',
  },
  label: { fontSize: 26, color: '#000' },
})
