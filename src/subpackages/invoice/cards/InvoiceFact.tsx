import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

interface Props {
  label: string
  /** Without it there is no line. */
  value?: string | number | null
  /** Stands before the value. */
  tag?: string
  lines?: number
}

export function InvoiceFact({ label, value, tag, lines }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  if ((value ?? '') === '' && !tag) return null
  return (
    <View style={look.line}>
      <Text style={look.label}>{label}</Text>
      {!!tag && <Text style={[look.tag, { color, borderColor: color }]}>{tag}</Text>}
      <Text numberOfLines={lines} style={look.value}>
        {value}
      </Text>
    </View>
  )
}

const useLook = createLook({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  label: { minWidth: 136, fontSize: 26, lineHeight: 38, color: '#000' },
  tag: { marginTop: 2, paddingHorizontal: 8, borderWidth: 2, borderRadius: 6, fontSize: 20, lineHeight: 30 },
  value: { flex: 1, fontSize: 26, lineHeight: 38, color: '#777' },
})
