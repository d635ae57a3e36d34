import type { ReactNode } from 'react'
import { KeyboardAvoidingView, Platform, type StyleProp, View, type ViewStyle } from 'react-native'

import { scaled, useWindow } from '@/platform/window'

/** In design pixels. */
type Offset = number | 'auto'

interface Props extends Partial<Record<'top' | 'left' | 'right' | 'bottom', Offset>> {
  zIndex?: number
  keyboardAvoiding?: boolean
  /** Of the box that holds the children. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Pins a box over the page, out of the keyboard's way. */
export function FixedView({ zIndex = 1, keyboardAvoiding = true, style, children, ...offsets }: Props) {
  const { width } = useWindow()
  const [top, left, right, bottom] = [offsets.top, offsets.left, offsets.right, offsets.bottom].map(
    (offset = 0) => (offset === 'auto' ? offset : scaled(offset, width)),
  )
  return (
    <KeyboardAvoidingView
      enabled={keyboardAvoiding}
      behavior={Platform.OS === 'ios' ? 'position' : 'height'}
      style={{ position: 'absolute', top, left, right, bottom, zIndex }}
    >
      <View style={style}>{children}</View>
    </KeyboardAvoidingView>
  )
}
