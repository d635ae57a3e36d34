import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

import { scaled, useWindow } from '@/platform/window'

/** How an operator frames the goods of a shelf. The lengths are design pixels. */
export interface CardStyle {
  backgroundColor?: string | null
  borderColor?: string | null
  borderWidth?: number | string | null
  borderRadius?: number | string | null
  boxShadow?: string | null
}

interface Props extends CardStyle {
  /** Width and margins, as the shelf has worked them out. */
  customStyles?: StyleProp<ViewStyle>
  children?: ReactNode
}

export function Card({
  backgroundColor,
  borderColor,
  borderWidth,
  borderRadius,
  boxShadow,
  customStyles,
  children,
}: Props) {
  const { width } = useWindow()
  // The page designer saves some lengths as "8px".
  const toLength = (value: CardStyle['borderWidth']) => scaled(parseFloat(String(value)) || 0, width)
  const frame: ViewStyle = {
    overflow: 'hidden',
    backgroundColor: backgroundColor || '#fff',
    borderColor: borderColor || '#eee',
    borderWidth: toLength(borderWidth),
    borderRadius: toLength(borderRadius),
    boxShadow: boxShadow || undefined,
  }
  return <View style={[frame, customStyles]}>{children}</View>
}
