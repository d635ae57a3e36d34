import {
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useReducer,
  useRef,
  useState,
} from 'react'
import { type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { measureElement } from '@/platform/measure'
import { ScrollArea, type ScrollAreaProps } from '@/platform/ScrollArea'
import { useWindow } from '@/platform/window'
import { captureException } from '@/services/errorReporter'

import { PageBackgroundContext } from './pageBackground'
import { Pagebackground } from './PageBackgroundPicture'
import {
  ScrollStickyController,
  StickyScrollCidsContext,
  StickyScrollContext,
} from './ScrollStickyController'

interface Props extends Omit<ScrollAreaProps, 'style'> {
  ref?: Ref<ScrollView>
  /** Of the box around the scroll view. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A scroll view in which each sticky `StickyScrollViewItem` stays at the top, below those that stick already. */
export function StickyScrollView({ ref, style, onScroll, children, ...props }: Props) {
  const { backgroundColor, backgroundImageSource } = use(PageBackgroundContext)
  const [controller] = useState(() => new ScrollStickyController())
  const [, redraw] = useReducer((count: number) => (count + 1) % 1_000_000, 0)
  const scroll = useRef<ScrollView>(null)
  useImperativeHandle(ref, () => scroll.current as ScrollView)

  useLayoutEffect(() => {
    controller.updateDispatch(redraw)
    controller.setScrollViewRef(scroll)
  }, [controller])
  useEffect(() => {
    if (!onScroll) return
    controller.addListener(onScroll)
    return () => controller.removeListener(onScroll)
  }, [controller, onScroll])

  const stuck = controller.stickyComponents
  const height = stuck.reduce((sum, piece) => sum + piece.height, 0)
  return (
    <View style={[styles.view, style]}>
      <View style={[styles.band, { height, backgroundColor }]}>
        {backgroundImageSource && height > 0 && <BandBackground source={backgroundImageSource} />}
        {stuck.map((piece) => (
          <View key={piece.cid} style={{ height: piece.height }}>
            {piece.children}
          </View>
        ))}
      </View>
      <ScrollArea bounces={false} {...props} ref={scroll} onScroll={controller.onScroll}>
        <StickyScrollContext value={controller}>
          <StickyScrollCidsContext value={stuck.map((piece) => piece.cid)}>
            {children}
          </StickyScrollCidsContext>
        </StickyScrollContext>
      </ScrollArea>
    </View>
  )
}

/** The part of the page's background picture that lies behind the band. */
function BandBackground({ source }: { source: { uri: string } }) {
  const { height } = useWindow()
  const place = useRef<View>(null)
  const [top, setTop] = useState<number>()
  useLayoutEffect(() => {
    measureElement(place).then(({ y }) => setTop(y), captureException)
  }, [])

  return (
    <View ref={place} style={StyleSheet.absoluteFill}>
      {top !== undefined && (
        <View style={[styles.page, { top: -top, height }]}>
          <Pagebackground source={source} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  page: { position: 'absolute', left: 0, right: 0 },
  band: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 99, overflow: 'hidden' },
})
