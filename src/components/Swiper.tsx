import {
  Children,
  createContext,
  memo,
  type ReactNode,
  use,
  useCallback,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Easing } from 'react-native-reanimated'
import { Carousel, type CarouselPanGesture, type CarouselRef } from 'react-native-reanimated-carousel'

import { swallowDragClick } from '@/platform/dragClick'

interface Props {
  /** The page to show. */
  current?: number
  onChange?: (event: { detail: { current: number } }) => void
  autoplay?: boolean
  /** The last page is followed by the first. */
  circular?: boolean
  /** Milliseconds from one page to the next. */
  interval?: number
  vertical?: boolean
  /** How many children share a page. */
  displayMultipleItems?: number
  /** Gives the height, and the width where it isn't that of the parent. */
  style?: StyleProp<ViewStyle>
  /** Each is a page, in whose middle it stands. */
  children?: ReactNode
}

/** Pages that follow the finger, one at a time. */
export function Swiper({
  current = 0,
  onChange,
  autoplay = false,
  circular = false,
  interval = 5000,
  vertical = false,
  displayMultipleItems = 1,
  style,
  children,
}: Props) {
  const [size, setSize] = useState(() => givenSize(style))
  const latestOnChange = useRef(onChange)
  useLayoutEffect(() => {
    latestOnChange.current = onChange
  })
  const tell = useCallback((index: number) => latestOnChange.current?.({ detail: { current: index } }), [])

  const items = Children.toArray(children)
  const pages = Array.from({ length: Math.ceil(items.length / displayMultipleItems) }, (_, index) =>
    items.slice(index * displayMultipleItems, (index + 1) * displayMultipleItems),
  )

  return (
    <View style={[styles.frame, style]}>
      <View
        style={StyleSheet.absoluteFill}
        onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      />
      {pages.length > 0 && size && (
        <Pages value={pages}>
          <Track
            {...size}
            count={pages.length}
            current={Math.min(current, pages.length - 1)}
            onChange={tell}
            autoplay={autoplay}
            circular={circular}
            interval={interval}
            vertical={vertical}
          />
        </Pages>
      )}
    </View>
  )
}

const Pages = createContext<ReactNode[][]>([])

interface TrackProps extends Required<
  Pick<Props, 'current' | 'autoplay' | 'circular' | 'interval' | 'vertical'>
> {
  width: number
  height: number
  count: number
  onChange: (index: number) => void
}

/**
 * Knows how many pages there are and not what is on them, so that new content does not draw it again:
 * with every drawing, the carousel starts to wait for its next automatic advance anew.
 */
const Track = memo(function Track({
  width,
  height,
  count,
  current,
  onChange,
  autoplay,
  circular,
  interval,
  vertical,
}: TrackProps) {
  const carousel = useRef<CarouselRef>(null)
  const shown = useRef(current)
  useEffect(() => carousel.current?.scrollTo({ index: current }), [current])

  return (
    <Carousel
      ref={carousel}
      data={Array.from({ length: count }, (_, index) => index)}
      renderItem={({ index }) => <Page index={index} vertical={vertical} />}
      style={{ width, height }}
      orientation={vertical ? 'vertical' : 'horizontal'}
      defaultIndex={current}
      loop={circular && count > 1}
      scrollEnabled={count > 1}
      autoplay={autoplay}
      autoplayInterval={interval}
      animation={animation}
      onConfigurePanGesture={vertical ? followVertically : followHorizontally}
      onSnapToItem={(index) => {
        if (index === shown.current) return
        shown.current = index
        onChange(index)
      }}
    />
  )
})

const Page = ({ index, vertical }: { index: number; vertical: boolean }) => (
  <View style={[styles.page, !vertical && styles.row]}>
    {use(Pages)[index]?.map((item, place) => (
      <View key={place} style={styles.item}>
        {item}
      </View>
    ))}
  </View>
)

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

/** A size in numbers is known before the first layout. */
function givenSize(style: StyleProp<ViewStyle>) {
  const { width, height } = StyleSheet.flatten(style) ?? {}
  return typeof width === 'number' && typeof height === 'number' ? { width, height } : undefined
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  page: { flex: 1 },
  row: { flexDirection: 'row' },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
