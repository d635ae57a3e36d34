import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  type NativeScrollEvent,
  Platform,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native'

interface Props<Item> {
  items: Item[]
  renderItem: (item: Item, place: { index: number; isCurrent: boolean; height: number }) => ReactNode
  /** Read when the first items are there. */
  initialIndex?: number
  onIndexChange?: (index: number) => void
  /** The current item is one of the last three; told anew when it or the number of items changes. */
  onNearEnd?: () => void
  /** So many items before and after the current one are drawn. The others are empty pages. */
  around?: number
  style?: StyleProp<ViewStyle>
}

/** An item becomes the current one when it covers so much of the pager. */
const COVERED = 0.8
const NEAR_END = 2

const isWeb = Platform.OS === 'web'
// The browser's own paging lets a fast finger run over several pages.
const snapping = isWeb && ({ scrollSnapType: 'y mandatory', overflowAnchor: 'none' } as ViewStyle)
const snapPoint = isWeb && ({ scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle)

/** One item a screen, turned upwards one at a time. It fills its parent. */
export function FeedPager<Item>({ style, ...props }: Props<Item>) {
  const [height, setHeight] = useState(0)
  return (
    <View
      testID="feed"
      style={[{ flex: 1, backgroundColor: '#000' }, style]}
      // A hidden page measures 0 in a browser.
      onLayout={({ nativeEvent: { layout } }) => setHeight((before) => layout.height || before)}
    >
      {height > 0 && props.items.length > 0 && <Pages {...props} height={height} />}
    </View>
  )
}

function Pages<Item>({
  items,
  renderItem,
  initialIndex = 0,
  onIndexChange,
  onNearEnd,
  around = 1,
  height,
}: Props<Item> & { height: number }) {
  const scroll = useRef<ScrollView>(null)
  const [reached, setReached] = useState(Math.max(initialIndex, 0))
  const current = Math.min(reached, items.length - 1)

  /** The height for which the current item was put in place. Offsets mean nothing until then. */
  const placedFor = useRef(0)
  function place() {
    if (placedFor.current === height) return
    placedFor.current = height
    scroll.current?.scrollTo({ y: current * height, animated: false })
  }

  function follow({ contentOffset, layoutMeasurement }: NativeScrollEvent) {
    if (placedFor.current !== height || Math.abs(layoutMeasurement.height - height) > 1) return
    const position = contentOffset.y / height
    const nearest = Math.round(position)
    if (nearest === current || !(nearest in items) || 1 - Math.abs(position - nearest) < COVERED) return
    setReached(nearest)
    onIndexChange?.(nearest)
  }

  const tellNearEnd = useEffectEvent(() => onNearEnd?.())
  useEffect(() => {
    if (items.length - 1 - current <= NEAR_END) tellNearEnd()
  }, [current, items.length])

  return (
    <ScrollView
      ref={scroll}
      pagingEnabled={!isWeb}
      decelerationRate="fast"
      showsVerticalScrollIndicator={false}
      scrollsToTop={false}
      scrollEventThrottle={16}
      style={[{ height, flexGrow: 0 }, snapping]}
      onContentSizeChange={place}
      onScroll={({ nativeEvent }) => follow(nativeEvent)}
    >
      {items.map((item, index) => (
        <View key={index} aria-hidden={index !== current} style={[{ height, overflow: 'hidden' }, snapPoint]}>
          {Math.abs(index - current) <= around &&
            renderItem(item, { index, isCurrent: index === current, height })}
        </View>
      ))}
    </ScrollView>
  )
}
