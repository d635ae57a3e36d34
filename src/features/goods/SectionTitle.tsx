import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

interface Props {
  title: string
  /** At the end of its line. */
  children?: ReactNode
}

/** Heads a section of a product page. */
export function SectionTitle({ title, children }: Props) {
  const look = useLook()
  return (
    <View style={look.line}>
      <Text role="heading" style={look.title}>
        {title}
      </Text>
      {children}
    </View>
  )
}

const useLook = createLook({
  line: { minHeight: 100, flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flex: 1, fontSize: 36, fontWeight: 'bold', color: '#000' },
})
