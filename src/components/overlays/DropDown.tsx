import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { useBackHandler } from '@/platform/navigation/back'
import { useIsPageShown } from '@/platform/navigation/PageHost'

import { createLook } from '../look'

interface Props {
  onClose: () => void
  children: ReactNode
}

/** A panel that hangs from the top of the view it stands in, and dims the rest of that view. */
export function DropDown({ onClose, children }: Props) {
  const look = useLook()
  useBackHandler(useIsPageShown(), onClose)
  return (
    <View style={StyleSheet.absoluteFill}>
      <Pressable
        role="button"
        aria-label="收起"
        style={[StyleSheet.absoluteFill, look.mask]}
        onPress={onClose}
      />
      <View collapsable={false} style={look.panel}>
        {children}
      </View>
    </View>
  )
}

const useLook = createLook({
  mask: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  panel: {
    overflow: 'hidden',
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    backgroundColor: '#fff',
  },
})
