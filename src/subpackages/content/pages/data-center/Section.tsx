import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

export function Section({ title, children }: { title: string; children: ReactNode }) {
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

const useLook = createLook(
  {
    section: { marginBottom: 16, paddingHorizontal: 40, paddingVertical: 32, backgroundColor: '#fff' },
    title: { marginBottom: 8, fontSize: 32, fontWeight: 600, color: '#000' },
  },
  { section: { backgroundColor: 'transparent' } },
)
