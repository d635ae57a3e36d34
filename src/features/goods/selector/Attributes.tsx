import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import type { ProductSpecification } from '@/store/records/goods'

import { type Choice, isAvailable, isSameOption, toggleOption } from './choice'

interface Props {
  product: ProductSpecification
  choice: Choice
  onChange: (choice: Choice) => void
}

/** Each attribute with its options. */
export function Attributes({ product, choice, onChange }: Props) {
  const look = useLook()
  const { accent: reminderColor } = useThemeTones()
  return drawRows(product.specifications, ({ title, attributeOptions }, position) => (
    <View key={position} role="radiogroup" aria-label={title ?? undefined} style={look.attribute}>
      <View style={look.heading}>
        <Text style={look.title}>{title}</Text>
        {!choice.options[position] && (
          <Text style={[look.reminder, { color: reminderColor }]}>请选择{title}</Text>
        )}
      </View>
      <View style={look.options}>
        {drawRows(attributeOptions, (option) => (
          <Chip
            key={option.optionId}
            text={option.optionValue}
            chosen={isSameOption(choice.options[position], option)}
            disabled={!isAvailable(product, choice, position, option)}
            onPress={() => onChange(toggleOption(product, choice, position, option))}
          />
        ))}
      </View>
    </View>
  ))
}

interface ChipProps {
  text: string | null
  chosen: boolean
  disabled: boolean
  onPress: () => void
}

function Chip({ text, chosen, disabled, onPress }: ChipProps) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  return (
    <Pressable
      role="radio"
      aria-checked={chosen}
      hitSlop={5}
      disabled={disabled}
      onPress={onPress}
      style={[
        look.chip,
        chosen && { borderColor: color, backgroundColor: hexToRgba(color, 0.1) },
        disabled && look.disabled,
      ]}
    >
      <Text style={[look.text, chosen && { color }]}>{text}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  attribute: { paddingVertical: 20, gap: 20 },
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: 16 },
  title: { fontSize: 28, lineHeight: 40, fontWeight: 600, color: '#111' },
  reminder: { fontSize: 24 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 20 },
  chip: {
    minWidth: 120,
    maxWidth: '100%',
    paddingVertical: 14,
    paddingHorizontal: 28,
    borderWidth: 2,
    borderRadius: 34,
    borderColor: 'transparent',
    backgroundColor: 'rgba(0, 0, 0, 0.04)',
  },
  disabled: { opacity: 0.4 },
  text: { fontSize: 26, lineHeight: 36, textAlign: 'center', color: '#333' },
})
