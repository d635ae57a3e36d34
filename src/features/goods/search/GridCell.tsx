import type { ReactNode } from 'react'
import { View } from 'react-native'

import { createLook } from '@/components/look'

/** One place in a list of two columns, which leaves its card 334 of width. */
export function GridCell({ index, children }: { index: number; children: ReactNode }) {
  const look = useLook()
  return <View style={index % 2 === 0 ? look.left : look.right}>{children}</View>
}

const useLook = createLook({
  left: { paddingTop: 18, paddingLeft: 32, paddingRight: 9 },
  right: { paddingTop: 18, paddingLeft: 9, paddingRight: 32 },
})
