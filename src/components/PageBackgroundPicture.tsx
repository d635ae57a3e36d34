import type { ImageStyle } from 'expo-image'
import { type StyleProp, StyleSheet } from 'react-native'

import { ImagePlus } from './ImagePlus'

interface Props {
  source: { uri: string }
  style?: StyleProp<ImageStyle>
}

/** A picture behind what else stands in a view, laid out as the frame of a page lays out its background. */
export const Pagebackground = ({ source, style }: Props) => (
  <ImagePlus src={source.uri} contentPosition="top" style={[StyleSheet.absoluteFill, style]} />
)
