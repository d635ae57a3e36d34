import { useEffect, useState } from 'react'
import {
  Animated,
  Easing,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
} from 'react-native'

import { useIsInSight } from '@/components/states/Pane'

const ROUND = 6000
const REACH = 300

export const isTooLong = (text: string, limit: number) => text.length > limit

/** How far all long texts of a bar have moved. It rests while there are none, or nobody sees them. */
export function useMarqueeShift(isNeeded: boolean) {
  const [shift] = useState(() => new Animated.Value(REACH))
  const isMoving = useIsInSight() && isNeeded
  useEffect(() => {
    if (!isMoving) return
    shift.setValue(REACH)
    const rounds = Animated.loop(
      Animated.timing(shift, {
        toValue: -REACH,
        duration: ROUND,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: Platform.OS !== 'web',
      }),
    )
    rounds.start()
    return () => rounds.stop()
  }, [isMoving, shift])
  return shift
}

interface Props {
  text: string
  /** A text of more characters passes from right to left. */
  limit: number
  shift: Animated.Value
  style: StyleProp<TextStyle>
}

export function Marquee({ text, limit, shift, style }: Props) {
  const line = (
    <Text numberOfLines={1} style={[styles.text, style]}>
      {text}
    </Text>
  )
  return (
    <View style={styles.window}>
      {isTooLong(text, limit) ? (
        <Animated.View style={[styles.belt, { transform: [{ translateX: shift }] }]}>{line}</Animated.View>
      ) : (
        line
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  window: { width: '100%', overflow: 'hidden' },
  /** Wider than all that can come into view, so that the text is never cut short. */
  belt: { width: 4 * REACH },
  text: { lineHeight: 22 },
})
