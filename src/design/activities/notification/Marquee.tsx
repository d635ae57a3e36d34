import type { ReactNode } from 'react'
import { Animated, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native'

import { useRounds } from '@/components/hooks/useRounds'

const ROUND = 6000
const REACH = 300

interface Props {
  text: string
  /** A text of more characters passes from right to left. */
  limit: number
  style: StyleProp<TextStyle>
}

export function Marquee({ text, limit, style }: Props) {
  const line = (
    <Text numberOfLines={1} style={[styles.text, style]}>
      {text}
    </Text>
  )
  return <View style={styles.window}>{text.length > limit ? <Belt>{line}</Belt> : line}</View>
}

/**
 * Each text has a movement of its own: one that several share ends as soon as a carousel takes its slides away, and does
 * not begin again with the new ones.
 */
function Belt({ children }: { children: ReactNode }) {
  const translateX = useRounds(ROUND).interpolate({
    inputRange: [0, 1],
    outputRange: [REACH, -REACH],
  })
  return <Animated.View style={[styles.belt, { transform: [{ translateX }] }]}>{children}</Animated.View>
}

const styles = StyleSheet.create({
  window: { width: '100%', overflow: 'hidden' },
  /** Wider than all that can come into view, so that the text is never cut short. */
  belt: { width: 4 * REACH },
  text: { lineHeight: 22 },
})
