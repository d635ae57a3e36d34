import { useLayoutEffect, useState } from 'react'
import { Animated, PanResponder, Platform } from 'react-native'

/** Pulled down so far, or thrown so fast in pixels a millisecond, a sheet closes. */
const FAR = 80
const FAST = 0.8

const useNativeDriver = Platform.OS !== 'web'

function followFinger() {
  let close: (() => void) | undefined
  const offset = new Animated.Value(0)
  const comeBack = (delay = 0) =>
    Animated.timing(offset, { toValue: 0, duration: 200, delay, useNativeDriver }).start()
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => close !== undefined && dy > 8 && dy > Math.abs(dx),
    onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(dy, 0)),
    onPanResponderRelease(_, { dy, vy }) {
      const closes = dy > FAR || vy > FAST
      if (closes) close?.()
      // A closing sheet moves on from where the finger was lifted.
      comeBack(closes ? 300 : 0)
    },
    onPanResponderTerminate: () => comeBack(),
  })
  const closeWith = (next: typeof close) => {
    close = next
  }
  return { panHandlers, offset, closeWith }
}

/**
 * Lets a sheet follow the finger that pulls it down: `panHandlers` belong to the part that can be held, `offset` moves
 * the sheet. It comes back when it was let go too early, or when its owner keeps it open.
 */
export function useDragToClose(onClose: (() => void) | undefined) {
  const [{ panHandlers, offset, closeWith }] = useState(followFinger)
  useLayoutEffect(() => closeWith(onClose), [closeWith, onClose])
  return { panHandlers, offset }
}
