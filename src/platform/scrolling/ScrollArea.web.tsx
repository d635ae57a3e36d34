import { use, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native'

import { useReachBottom } from './reachBottom'
import type { ScrollAreaProps } from './ScrollArea'
import { listenToGestures } from './scrollGestures'
import { ScrollWatcherContext } from './scrollWatcher'

const BAND = 56

type Scroller = HTMLElement & { getInnerViewNode(): HTMLElement }

const measuresOf = (node: HTMLElement) => ({
  contentOffset: { x: node.scrollLeft, y: node.scrollTop },
  contentSize: { width: node.scrollWidth, height: node.scrollHeight },
  layoutMeasurement: { width: node.clientWidth, height: node.clientHeight },
})

const isHidden = (node: HTMLElement) => node.getClientRects().length === 0

export function ScrollArea({
  ref,
  onRefresh,
  onReachBottom,
  lowerThreshold,
  children,
  ...props
}: ScrollAreaProps) {
  const scroll = useRef<ScrollView>(null)
  const watch = use(ScrollWatcherContext)
  const refreshing = useRef(false)
  const end = useReachBottom(onReachBottom, lowerThreshold)
  useImperativeHandle(ref, () => scroll.current as ScrollView)

  const dragBegins = useEffectEvent((node: HTMLElement) => {
    end.dragBegins()
    props.onScrollBeginDrag?.({ nativeEvent: measuresOf(node) } as never)
  })

  const dragEnds = useEffectEvent((node: HTMLElement) => {
    if (!props.horizontal) end.scrolled(measuresOf(node))
    props.onScrollEndDrag?.({ nativeEvent: measuresOf(node) } as never)
  })

  const glideEnds = useEffectEvent((node: HTMLElement) =>
    props.onMomentumScrollEnd?.({ nativeEvent: measuresOf(node) } as never),
  )

  const canRefresh = useEffectEvent(() => onRefresh !== undefined && !refreshing.current)

  const refresh = useEffectEvent(async (show: (distance: number) => void) => {
    refreshing.current = true
    show(BAND)
    try {
      await onRefresh?.()
    } finally {
      refreshing.current = false
      show(0)
    }
  })

  const horizontal = props.horizontal === true
  useEffect(() => {
    const node = scroll.current as unknown as Scroller
    const show = (distance: number, animated = true) => {
      // A refresh may end after its area has gone.
      const style = node.getInnerViewNode()?.style
      if (!style) return
      style.transition = animated ? 'transform 0.2s' : ''
      style.transform = distance > 0 ? `translateY(${distance}px)` : ''
    }
    return listenToGestures(node, horizontal, {
      dragBegins: () => dragBegins(node),
      dragEnds: () => dragEnds(node),
      glideEnds: () => glideEnds(node),
      pulled(distance) {
        if (canRefresh()) show(Math.min(distance / 2, BAND * 1.5), false)
      },
      released(distance) {
        if (!canRefresh()) return
        if (distance / 2 >= BAND) void refresh(show)
        else show(0)
      },
    })
  }, [horizontal])

  return (
    <ScrollView
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...props}
      ref={scroll}
      onScrollBeginDrag={undefined}
      onScrollEndDrag={undefined}
      onMomentumScrollEnd={undefined}
      onScroll={(event) => {
        // The last of a scroll is told a little later. A page that has been covered meanwhile measures 0.
        if (!scroll.current || isHidden(scroll.current as unknown as HTMLElement)) return
        props.onScroll?.(event)
        if (horizontal) return
        end.scrolled(event.nativeEvent)
        watch?.(event.nativeEvent.contentOffset.y, () => scroll.current?.scrollTo({ y: 0 }))
      }}
    >
      {children}
      {onRefresh && (
        <View style={styles.band}>
          <ActivityIndicator color="#999" />
        </View>
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: -BAND,
    left: 0,
    right: 0,
    height: BAND,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
