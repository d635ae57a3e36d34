import { memo, useEffect, useRef } from 'react'
import { Platform, StyleSheet } from 'react-native'
import { Easing } from 'react-native-reanimated'
import { Carousel, type CarouselPanGesture, type CarouselRef } from 'react-native-reanimated-carousel'

import { swallowDragClick } from '@/platform/dragClick'

import { clipped, SwiperPage } from './SwiperPage'

interface Props {
  width: number
  height: number
  /** Where pages are narrower than the swiper, the neighbours of the one in the middle show at its sides. */
  pageWidth?: number
  count: number
  current: number
  onChange: (index: number) => void
  autoplay: boolean
  circular: boolean
  interval: number
  vertical: boolean
}

/**
 * The moving part of a swiper. It knows how many pages there are and not what is on them, so that new content does not
 * draw it again: with every drawing, the carousel starts to wait for its next automatic advance anew.
 */
export const SwiperTrack = memo(function SwiperTrack({
  width,
  height,
  pageWidth,
  count,
  current,
  onChange,
  autoplay,
  circular,
  interval,
  vertical,
}: Props) {
  const carousel = useRef<CarouselRef>(null)
  const shown = useRef(current)
  useEffect(() => carousel.current?.scrollTo({ index: current }), [current])

  return (
    <Carousel
      ref={carousel}
      data={Array.from({ length: count }, (_, index) => index)}
      renderItem={({ index }) => (
        <SwiperPage index={index} vertical={vertical} onFocus={() => carousel.current?.scrollTo({ index })} />
      )}
      style={[{ width, height }, clipped]}
      contentContainerStyle={[clipped, styles.track]}
      orientation={vertical ? 'vertical' : 'horizontal'}
      defaultIndex={current}
      loop={circular && count > 1}
      scrollEnabled={count > 1}
      autoplay={autoplay}
      autoplayInterval={interval}
      animation={animation}
      itemSize={pageWidth}
      layout={
        pageWidth ? { type: 'parallax', scale: 1, adjacentScale: 0.94, offset: pageWidth * 0.01 } : undefined
      }
      onConfigurePanGesture={vertical ? followVertically : followHorizontally}
      onSnapToItem={(index) => {
        if (index === shown.current) return
        shown.current = index
        onChange(index)
      }}
    />
  )
})

const animation = { type: 'timing', duration: 350, easing: Easing.out(Easing.cubic) } as const

/** A finger that moves across the pages scrolls what they stand in. */
function followHorizontally(gesture: CarouselPanGesture) {
  gesture.config.touchAction = 'pan-y'
  gesture.activeOffsetX([-8, 8]).failOffsetY([-8, 8])
  if (Platform.OS === 'web') gesture.onEnd(swallowDragClick)
}

function followVertically(gesture: CarouselPanGesture) {
  gesture.config.touchAction = 'pan-x'
  gesture.activeOffsetY([-8, 8]).failOffsetX([-8, 8])
  if (Platform.OS === 'web') gesture.onEnd(swallowDragClick)
}

const styles = StyleSheet.create({ track: { justifyContent: 'center' } })
