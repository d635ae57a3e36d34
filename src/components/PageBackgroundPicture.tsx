import { Image } from 'expo-image'
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native'

interface Props {
  source: { uri: string }
  style?: StyleProp<ImageStyle>
}

/** A picture behind what else stands in a view, laid out as the frame of a page lays out its background. */
export function Pagebackground({ source, style }: Props) {
  return (
    <Image
      source={source}
      contentFit="cover"
      contentPosition="top"
      style={[StyleSheet.absoluteFill, style]}
    />
  )
}
