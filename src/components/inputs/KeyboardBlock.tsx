import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Keyboard, type KeyboardEvent, StyleSheet } from 'react-native'

/**
 * Stands under a form and grows with the keyboard, so that what it holds stays above it. iOS tells of the keyboard
 * before it moves; elsewhere the frame of the app makes room for it.
 */
export function KeyboardBlock({ children }: { children?: ReactNode }) {
  const [minHeight] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const follow = (heightOf: (event: KeyboardEvent) => number) => (event: KeyboardEvent) =>
      Animated.timing(minHeight, {
        toValue: heightOf(event),
        duration: event.duration,
        useNativeDriver: false,
      }).start()
    const listeners = [
      Keyboard.addListener(
        'keyboardWillShow',
        follow((event) => event.endCoordinates.height),
      ),
      Keyboard.addListener(
        'keyboardWillHide',
        follow(() => 0),
      ),
    ]
    return () => listeners.forEach((listener) => listener.remove())
  }, [minHeight])
  return <Animated.View style={[styles.block, { minHeight }]}>{children}</Animated.View>
}

const styles = StyleSheet.create({ block: { width: '100%', flexGrow: 0, flexShrink: 0 } })
