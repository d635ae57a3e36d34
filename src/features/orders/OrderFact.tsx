import { type StyleProp, Text, type TextStyle, View } from 'react-native'

import { createLook } from '@/components/look'

interface Props {
  label: string
  value?: string | number | null
  lines?: number
  valueStyle?: StyleProp<TextStyle>
}

/** One row of an order's bill. */
export function OrderFact({ label, value, lines, valueStyle }: Props) {
  const look = useLook()
  return (
    <View style={look.row}>
      <Text style={look.label}>{label}</Text>
      <Text numberOfLines={lines} style={[look.value, valueStyle]}>
        {value}
      </Text>
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', gap: 24 },
  label: { fontSize: 26, color: '#888' },
  value: { flex: 1, fontSize: 26, color: '#000', textAlign: 'right' },
})
