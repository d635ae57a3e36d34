import { type ReactNode, useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'

import { Swiper } from '@/components/swiper/Swiper'
import { scaled, useWindow } from '@/platform/window'

import type { Entry } from './NavigatorEntry'
import { firstPageCount, NavigatorLayoutMode, type NavigatorMode, pageHeight } from './pageHeight'

interface Props {
  entities: Entry[]
  columns: number
  rows: number
  layoutMode: NavigatorLayoutMode
  mode?: NavigatorMode
  draw: (entries: Entry[]) => ReactNode
}

/** Two pages to swipe between. Each is as high as its own rows, and what follows on the page moves along. */
export function NavigatorPages({ entities, columns, rows, layoutMode, mode, draw }: Props) {
  const { width } = useWindow()
  const [page, setPage] = useState(0)
  const progress = useProgress(page)

  const shelf = { count: entities.length, columns, rows, layoutMode, mode }
  const onFirst = firstPageCount(shelf)
  const onSecond = layoutMode === NavigatorLayoutMode.ScrollOpen ? entities : entities.slice(onFirst)
  const pages = [entities.slice(0, onFirst), ...(entities.length > onFirst ? [onSecond] : [])]
  const heights = [0, pages.length - 1].map((index) => scaled(pageHeight(shelf, index), width))
  const between = (outputRange: number[]) => progress.interpolate({ inputRange: [0, 1], outputRange })

  return (
    <>
      <Animated.View style={[styles.window, { height: between(heights) }]}>
        <Swiper
          style={{ width, height: Math.max(...heights) }}
          onChange={({ detail }) => setPage(detail.current)}
        >
          {pages.map((entries, index) => (
            <View key={index} style={styles.page}>
              {draw(entries)}
            </View>
          ))}
        </Swiper>
      </Animated.View>
      <View style={[styles.strip, { height: scaled(32, width) }]}>
        <View style={styles.track}>
          <Animated.View style={[styles.thumb, { left: between([0, 16]) }]} />
        </View>
      </View>
    </>
  )
}

/** Follows the page from 0 to 1 and back. */
function useProgress(page: number) {
  const [progress] = useState(() => new Animated.Value(page))
  useEffect(() => {
    const movement = Animated.timing(progress, { toValue: page, duration: 350, useNativeDriver: false })
    movement.start()
    return () => movement.stop()
  }, [progress, page])
  return progress
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  page: { width: '100%', height: '100%' },
  strip: { alignItems: 'center', justifyContent: 'center' },
  track: { width: 32, height: 3, borderRadius: 2, backgroundColor: '#e3e3e3' },
  thumb: { position: 'absolute', width: 16, height: 3, borderRadius: 2, backgroundColor: '#000' },
})
