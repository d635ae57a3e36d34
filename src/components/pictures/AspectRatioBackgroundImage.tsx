import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { formatSrc } from './BackgroundImage'
import { ImagePlus } from './ImagePlus'
import type { ResizeMode } from './pictureFit'

interface Props {
  src?: string
  style?: StyleProp<ViewStyle>
  resizeMode?: ResizeMode
}

/** A picture behind the content of the view that it stands in, as wide as the view and in its own proportions. */
export function AspectRatioBackgroundImage({ src, style, resizeMode = 'contain' }: Props) {
  if (!src) return null
  return (
    <View style={[StyleSheet.absoluteFill, styles.behind, style]}>
      <ImagePlus src={formatSrc(src)} mode="widthFix" resizeMode={resizeMode} style={styles.picture} />
    </View>
  )
}

const styles = StyleSheet.create({
  behind: { overflow: 'hidden', pointerEvents: 'none' },
  picture: { width: '100%' },
})
