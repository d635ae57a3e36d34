import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'

import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { scaled, useWindow } from '@/platform/window'

/** How an operator frames a component. The paddings are design pixels. */
export interface AreaStyle extends Omit<ViewStyle, `padding${string}`> {
  paddingTop?: number
  paddingBottom?: number
  paddingLeft?: number
  paddingRight?: number
  backgroundImage?: string
}

/** The part of the page on which a component stands, as wide as the page. */
export function Area({ style = {}, children }: { style?: AreaStyle; children?: ReactNode }) {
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
    <View style={[others, paddings]}>
      <BackgroundImage src={backgroundImage} />
      {children}
    </View>
  )
}
