import type { ViewStyle } from 'react-native'

import { scaled } from '@/platform/window'

/** How an operator wants a search field. */
export interface FieldStyle extends ViewStyle {
  color?: string
  /** Design pixels. A negative one leaves only a line below the words. */
  borderRadius?: number
}

/** The field's box, on a screen of this width. */
export function fieldBox({ color: _words, borderRadius = 36, ...style }: FieldStyle, screenWidth: number) {
  if (borderRadius >= 0) return { ...style, borderRadius: scaled(borderRadius, screenWidth) }
  return {
    ...style,
    borderRadius: 0,
    backgroundColor: 'transparent',
    borderColor: 'transparent',
    borderBottomColor: style.borderColor,
  }
}
