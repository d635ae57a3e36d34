import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'

import { BottomSheet } from '@/components/overlays/BottomSheet'
import { useWindow } from '@/platform/window'

interface Props {
  title: string
  visible: boolean
  onClose: () => void
  children?: ReactNode
}

/** The sheet in which a block says more. What does not fit on the screen scrolls. */
export function BlockSheet({ title, visible, onClose, children }: Props) {
  const { height } = useWindow()
  return (
    <BottomSheet title={title} visible={visible} enableThemeBackground onLeave={onClose}>
      <ScrollView style={{ maxHeight: height * 0.75 }}>{children}</ScrollView>
    </BottomSheet>
  )
}
