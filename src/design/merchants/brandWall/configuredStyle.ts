import { StyleSheet, type ViewStyle } from 'react-native'

import { scaled } from '@/platform/window'

/** As the page designer saves it, in design pixels. */
export interface CardStyle extends Omit<ViewStyle, 'boxShadow' | 'borderRadius'> {
  borderRadius?: number
  /** As the web writes it: "2px solid #eee". */
  border?: string
  boxShadow?: string
  backgroundImage?: string
}

/** A card's border and shadow, in lengths of a screen of this width. */
export function setCardStyle({ border = '', boxShadow }: CardStyle, screenWidth: number) {
  const style: ViewStyle = {}
  const [, width, line, color] = /^([\d.]+)\S*\s+(solid|dashed|dotted)\s+(.+)$/.exec(border) ?? []
  if (Number(width) > 0) {
    style.borderWidth = Math.max(scaled(Number(width), screenWidth), StyleSheet.hairlineWidth)
    style.borderStyle = line as ViewStyle['borderStyle']
    style.borderColor = color
  }
  if (boxShadow)
    style.boxShadow = boxShadow.replace(
      /(-?[\d.]+)px/g,
      (_, length) => `${scaled(Number(length), screenWidth)}px`,
    )
  return style
}
