import type { ImageStyle } from 'expo-image'
import { use, useMemo } from 'react'
import { Animated, type StyleProp, StyleSheet, View } from 'react-native'

import { ImagePlus } from './ImagePlus'
import { PageBackgroundContext } from './pageBackground'

interface Props {
  source: { uri: string }
  style?: StyleProp<ImageStyle>
}

/** The picture behind a page: as wide as the page, from its top down, in its own proportions, and moving with it. */
export function Pagebackground({ source, style }: Props) {
  const { scrollTop } = use(PageBackgroundContext)
  const movement = useMemo(
    () => scrollTop && { transform: [{ translateY: Animated.multiply(scrollTop, -1) }] },
    [scrollTop],
  )
  return (
    <View style={[StyleSheet.absoluteFill, styles.window]}>
      <Animated.View style={[styles.sheet, movement]}>
        <ImagePlus src={source.uri} mode="widthFix" style={[styles.picture, style]} />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden', pointerEvents: 'none' },
  sheet: { position: 'absolute', top: 0, left: 0, width: '100%' },
  picture: { width: '100%' },
})
