import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

import { scaled, useWindow } from '@/platform/window'

import { BackgroundImage } from '../pictures/BackgroundImage'

/** How an operator frames a component. The paddings are design pixels. */
export interface AreaStyle extends Omit<ViewStyle, `padding${string}`> {
  paddingTop?: number
  paddingBottom?: number
  paddingLeft?: number
  paddingRight?: number
  backgroundImage?: string
}

interface Props {
  style?: AreaStyle
  /** Goes before what the operator has set. */
  customStyles?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The part of the page on which a component stands, as wide as the page. */
export function Area({ style = {}, customStyles, children }: Props) {
  const { width } = useWindow()
  const {
    backgroundImage,
    paddingTop = 0,
    paddingBottom = 0,
    paddingLeft = 0,
    paddingRight = 0,
    ...others
  } = style
  const paddings = {
    paddingTop: scaled(paddingTop, width),
    paddingBottom: scaled(paddingBottom, width),
    paddingLeft: scaled(paddingLeft, width),
    paddingRight: scaled(paddingRight, width),
  }
  return (
    <View style={[others, paddings, customStyles]}>
      <BackgroundImage src={backgroundImage} />
      {children}
    </View>
  )
}
