import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/** The smallest size that is easy to tap, in points. */
const least = 44

const missing = (length: number) => Math.max((least - length) / 2, 0)

/**
 * Lets a small control be tapped in an area of 44 points, without a change of its look.
 *
 *     <Pressable role="button" {...useTouchArea()} style={look.chip}>
 */
export function useTouchArea() {
  const [{ width, height }, setSize] = useState({ width: least, height: least })
  const [x, y] = [missing(width), missing(height)]
  return {
    hitSlop: x || y ? { left: x, right: x, top: y, bottom: y } : undefined,
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      if (layout.width !== width || layout.height !== height) setSize(layout)
    },
  }
}
