import type { ImageStyle } from 'expo-image'
import { type StyleProp, StyleSheet } from 'react-native'

import { ImagePlus } from './ImagePlus'

interface Props {
  source: { uri: string }
  style?: StyleProp<ImageStyle>
}

/** The picture behind a page: as wide as the page, from its top down, and in its own proportions. */
export const Pagebackground = ({ source, style }: Props) => (
  <ImagePlus src={source.uri} mode="widthFix" style={[styles.picture, style]} />
)

const styles = StyleSheet.create({ picture: { position: 'absolute', top: 0, left: 0, width: '100%' } })
