import { useMemo, useState } from 'react'
import { Animated, Platform } from 'react-native'
import { Gesture } from 'react-native-gesture-handler'

/** Pulled down so far, or thrown so fast, a sheet closes. */
const FAR = 80
const FAST = 800

const useNativeDriver = Platform.OS !== 'web'

/**
 * Lets a sheet follow the finger that pulls it down: `gesture` belongs to the part that can be held, `offset` moves the
 * sheet. It comes back when it was let go too early, or when its owner keeps it open.
 */
export function useDragToClose(onClose: (() => void) | undefined) {
  const [offset] = useState(() => new Animated.Value(0))
  const gesture = useMemo(() => {
    const comeBack = (delay: number) =>
      Animated.timing(offset, { toValue: 0, duration: 200, delay, useNativeDriver }).start()
    return Gesture.Pan()
      .runOnJS(true)
      .enabled(onClose !== undefined)
      .activeOffsetY(8)
      .failOffsetX([-16, 16])
      .onUpdate(({ translationY }) => offset.setValue(Math.max(translationY, 0)))
      .onEnd(({ translationY, velocityY }) => {
        const closes = translationY > FAR || velocityY > FAST
        if (closes) onClose?.()
        // A sheet that closes does so from where it was let go.
        comeBack(closes ? 300 : 0)
      })
  }, [offset, onClose])
  return { gesture, offset }
}
