import { useRef } from 'react'
import type { NativeScrollEvent } from 'react-native'

const DISTANCE = 50

type ScrollMeasures = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>

/**
 * Tells when the member comes near the end of what scrolls: once, and again when the content has grown,
 * when the end was left, or with the next drag, so that a page that failed to load can be asked for again.
 */
export function useReachBottom(onReachBottom: (() => void) | undefined, lowerThreshold = DISTANCE) {
  const toldAt = useRef<number>(undefined)
  return {
    dragBegins() {
      toldAt.current = undefined
    },
    scrolled({ contentOffset, contentSize, layoutMeasurement }: ScrollMeasures) {
      const left = contentSize.height - contentOffset.y - layoutMeasurement.height
      if (left > lowerThreshold) toldAt.current = undefined
      else if (toldAt.current !== contentSize.height) {
        toldAt.current = contentSize.height
        onReachBottom?.()
      }
    },
  }
}
