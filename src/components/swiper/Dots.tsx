import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props {
  count: number
  current: number
  /** Where the row of dots stands. */
  style: StyleProp<ViewStyle>
  dot: StyleProp<ViewStyle>
  /** Laid over `dot` for the current one. */
  currentDot: StyleProp<ViewStyle>
}

/** Shows which page of a carousel is in view. */
export function Dots({ count, current, style, dot, currentDot }: Props) {
  return (
    <View aria-hidden style={[styles.row, style]}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[dot, index === current && currentDot]} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', pointerEvents: 'none' },
})
