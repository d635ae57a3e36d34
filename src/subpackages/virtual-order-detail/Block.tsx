import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

export function Block({ title, children }: { title?: string; children: ReactNode }) {
  const look = useLook()
  return (
    <View style={look.block}>
      {!!title && (
        <Text role="heading" style={look.title}>
          {title}
        </Text>
      )}
      {children}
    </View>
  )
}

const useLook = createLook(
  {
    block: {
      gap: 24,
      marginTop: 24,
      marginHorizontal: 24,
      padding: 24,
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    title: { fontSize: 30, fontWeight: 600, color: '#000000' },
  },
  {
    block: {
      marginTop: 0,
      marginHorizontal: 0,
      padding: 32,
      borderRadius: 0,
      borderTopWidth: 1,
      borderTopColor: '#000000',
      backgroundColor: 'transparent',
    },
  },
)
