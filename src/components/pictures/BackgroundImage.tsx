import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { ImagePlus } from './ImagePlus'
import type { ResizeMode } from './pictureFit'

interface Props {
  /** An address, or the form in which the page designer saves backgrounds: "url(…)". */
  src?: string
  style?: StyleProp<ViewStyle>
  resizeMode?: ResizeMode
}

export const formatSrc = (text: string) => /^url\((.+)\)$/s.exec(text)?.[1] ?? text

/** A picture behind the content of the view that it stands in. */
export function BackgroundImage({ src, style, resizeMode = 'cover' }: Props) {
  if (!src) return null
  return (
    <View style={[StyleSheet.absoluteFill, styles.behind, style]}>
      <ImagePlus src={formatSrc(src)} resizeMode={resizeMode} style={styles.picture} />
    </View>
  )
}

const styles = StyleSheet.create({ behind: { pointerEvents: 'none' }, picture: { flex: 1 } })
