import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'

import { OverlayPopup } from '@/components/overlays/OverlayPopup'

interface Props {
  isOpened: boolean
  label: string
  onClose: () => void
  children: ReactNode
}

/** A popup that every tap closes, unless it is on a button. */
export function TapAwayPopup({ isOpened, label, onClose, children }: Props) {
  return (
    <OverlayPopup
      isOpened={isOpened}
      overlayStyle="model"
      actionSheetTitle={label}
      onClose={onClose}
      onOverlayClick={onClose}
    >
      {/* Screen readers and keyboards have the mask for this. */}
      <Pressable accessible={false} tabIndex={-1} style={styles.content} onPress={onClose}>
        {children}
      </Pressable>
    </OverlayPopup>
  )
}

const styles = StyleSheet.create({ content: { alignItems: 'center' } })
