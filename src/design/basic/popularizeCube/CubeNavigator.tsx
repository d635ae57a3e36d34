import { StyleSheet, View } from 'react-native'

import { Image } from '@/components/pictures/Image'
import { scaled, useWindow } from '@/platform/window'

import Navigator, { type NavigatorProps } from '../navigator/Navigator'
import { edgeOf, PopularizeCubeImageAdBottomMode } from './bottomMode'

interface Props extends NavigatorProps {
  imageAdBottomMode?: PopularizeCubeImageAdBottomMode
  backgroundColor?: string
}

/** How far the entries rise into the curve. */
const RISE = 64

/** The navigator, on ground that covers the lower edge of the pictures. */
export function CubeNavigator({ imageAdBottomMode, backgroundColor, style, ...navigator }: Props) {
  const { width } = useWindow()
  const { height, mask } = edgeOf(imageAdBottomMode)
  const rise = imageAdBottomMode === PopularizeCubeImageAdBottomMode.Bezier ? scaled(RISE, width) : 0
  return (
    <View style={[styles.block, { marginTop: -scaled(height, width) }]}>
      {mask && (
        <Image source={mask} tintColor={backgroundColor} style={{ width, height: scaled(height, width) }} />
      )}
      <View style={{ marginTop: -rise }}>
        <View style={[StyleSheet.absoluteFill, { top: rise, backgroundColor }]} />
        <Navigator {...navigator} style={{ backgroundColor: 'transparent', color: style?.color || '#000' }} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ block: { pointerEvents: 'box-none' } })
