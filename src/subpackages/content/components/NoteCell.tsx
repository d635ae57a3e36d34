import type { ReactNode } from 'react'
import { View } from 'react-native'

import { createLook } from '@/components/look'

/** Holds a card in a list of two columns, whose rows stand left and right by turns. */
export function NoteCell({ index, children }: { index: number; children: ReactNode }) {
  const look = useLook()
  return <View style={[look.cell, index % 2 === 0 ? look.left : look.right]}>{children}</View>
}

const useLook = createLook({
  cell: { paddingTop: 18 },
  left: { paddingLeft: 32 },
  right: { paddingLeft: 9 },
})
