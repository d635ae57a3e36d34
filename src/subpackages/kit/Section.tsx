import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

interface Props {
  title: string
  children: ReactNode
}

/** A family of widgets. */
export function Section({ title, children }: Props) {
  const look = useLook()
  return (
    <View style={look.section}>
      <Text role="heading" style={look.title}>
        {title}
      </Text>
      {children}
    </View>
  )
}

/** Widgets in one state, side by side, and what the state is. */
export function Sample({ title, children }: Props) {
  const look = useLook()
  return (
    <View style={look.sample}>
      <Text style={look.caption}>{title}</Text>
      <View style={look.row}>{children}</View>
    </View>
  )
}

const useLook = createLook({
  section: { padding: 32, gap: 28, backgroundColor: '#fff', borderRadius: 24 },
  title: { fontSize: 34, lineHeight: 48, fontWeight: 600, color: '#111' },
  sample: { gap: 16 },
  caption: { fontSize: 24, lineHeight: 34, color: '#888' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 24 },
})
