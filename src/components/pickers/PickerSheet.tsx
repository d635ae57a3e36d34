import type { ReactNode } from 'react'
import { View } from 'react-native'

import { ThemeButton } from '../inputs/ThemeButton'
import { createLook } from '../look'
import { BottomSheet } from '../overlays/BottomSheet'

interface Props {
  title: string
  visible: boolean
  /** There is nothing to choose. */
  disabled?: boolean
  onClose: () => void
  onConfirm: () => void
  /** The wheels. */
  children: ReactNode
}

/** A sheet with wheels, whose choice counts at "确定" only. */
export function PickerSheet({ title, visible, disabled, onClose, onConfirm, children }: Props) {
  const look = useLook()
  return (
    <BottomSheet title={title} visible={visible} onLeave={onClose}>
      {children}
      <View style={look.buttons}>
        <ThemeButton type="default" style={look.button} onPress={onClose}>
          取消
        </ThemeButton>
        <ThemeButton type="primary" style={look.button} disabled={disabled} onPress={onConfirm}>
          确定
        </ThemeButton>
      </View>
    </BottomSheet>
  )
}

const useLook = createLook({
  buttons: { flexDirection: 'row', justifyContent: 'space-between', padding: 32 },
  button: { width: 326, height: 80 },
})
