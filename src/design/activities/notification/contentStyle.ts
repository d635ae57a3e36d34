import type { TextStyle, ViewStyle } from 'react-native'

/** How an operator wants the words of the bar, and the box around them. */
export interface ContentStyle extends ViewStyle {
  color?: string
  fontWeight?: number
}

export function splitContentStyle({ color, fontWeight, ...box }: ContentStyle = {}) {
  const words = { color, fontWeight: fontWeight ? String(fontWeight) : undefined } as TextStyle
  return { box, words }
}
