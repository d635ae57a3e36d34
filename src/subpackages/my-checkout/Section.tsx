import type { ReactNode } from 'react'
import { View } from 'react-native'

import { createLook } from '@/components/look'

interface Props {
  /** No gap parts it from what stands above. */
  isJoined?: boolean
  children: ReactNode
}

/** A white band of the page. */
export function Section({ isJoined, children }: Props) {
  const look = useLook()
  return <View style={[look.section, !isJoined && look.apart]}>{children}</View>
}

const useLook = createLook(
  { section: { paddingHorizontal: 32, backgroundColor: '#fff' }, apart: { marginTop: 24 } },
  {
    section: { backgroundColor: 'transparent' },
    apart: { marginTop: 12, paddingTop: 12, borderTopWidth: 1, borderColor: '#e3e3e3' },
  },
)
