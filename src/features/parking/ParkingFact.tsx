import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

/** A titled line of a parking order. */
export function ParkingFact({ title, children }: { title: string; children?: ReactNode }) {
  const look = useLook()
  return (
    <View style={look.line}>
      <Text style={look.title}>{title}</Text>
      <Text style={look.value}>{children}</Text>
    </View>
  )
}

const useLook = createLook({
  line: { flexDirection: 'row', minHeight: 56, paddingVertical: 9 },
  title: { minWidth: 136, paddingRight: 16, fontSize: 26, lineHeight: 38, color: '#666' },
  value: { flex: 1, fontSize: 26, lineHeight: 38, color: '#000' },
})
