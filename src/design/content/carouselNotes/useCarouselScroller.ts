import { useEffect, useRef, useState } from 'react'
import type { NativeScrollEvent, ScrollView } from 'react-native'

import { useIsInSight } from '@/components/states/Pane'
import { useLatest } from '@/platform/useLatest'
import { scaled, useWindow } from '@/platform/window'

import { CARD_STEP } from './carousel'

export interface Rotation {
  /** 0: the strip moves on by itself. */
  rotationMethod?: number
  /** Seconds. */
  interval?: number
}

/** Knows which of the strip's cards is at its start, brings one there, and moves on while nobody holds the strip. */
export function useCarouselScroller(count: number, { rotationMethod, interval }: Rotation) {
  const ref = useRef<ScrollView>(null)
  const step = scaled(CARD_STEP, useWindow().width)
  const [position, setPosition] = useState(0)
  const [isHeld, setHeld] = useState(false)
  const index = Math.min(position, count - 1)
  const scrollToItem = (next: number) => ref.current?.scrollTo({ x: next * step, animated: true })

  const rotates = useIsInSight() && rotationMethod === 0 && !isHeld && count > 1
  const moveOn = useLatest(() => scrollToItem((index + 1) % count))
  useEffect(() => {
    if (!rotates) return
    const timer = setInterval(moveOn, (interval || 5) * 1000)
    return () => clearInterval(timer)
    // Whoever has moved the strip gets the whole time to look.
  }, [rotates, interval, moveOn, index])

  function onScroll({ nativeEvent }: { nativeEvent: NativeScrollEvent }) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    // The last card never comes to the start.
    const isAtEnd = contentOffset.x > 0 && contentOffset.x + layoutMeasurement.width >= contentSize.width - 1
    setPosition(isAtEnd ? count - 1 : Math.max(Math.round(contentOffset.x / step), 0))
  }

  const scrollProps = {
    ref,
    onScroll,
    onScrollBeginDrag: () => setHeld(true),
    onScrollEndDrag: () => setHeld(false),
  }
  return { index, scrollToItem, scrollProps }
}
