import { useEffect, useRef } from 'react'
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from 'react-native'

import { useLatest } from '@/platform/useLatest'

/**
 * Keeps the chosen entry of a strip that scrolls sideways in its middle, as far as the strip's ends allow.
 *
 *     const { strip, placeOf } = useChosenInView(tagId)
 *     <ScrollArea horizontal {...strip}>{tags.map(({ id }) => <Chip key={id} onLayout={placeOf(id)} />)}</ScrollArea>
 */
export function useChosenInView<Key>(chosen: Key) {
  const ref = useRef<ScrollView>(null)
  const places = useRef(new Map<Key, LayoutRectangle>())
  const stripWidth = useRef(0)

  const reveal = useLatest((key: Key, animated: boolean) => {
    const place = places.current.get(key)
    if (!place || !stripWidth.current) return
    ref.current?.scrollTo({ x: Math.max(0, place.x + (place.width - stripWidth.current) / 2), animated })
  })
  useEffect(() => reveal(chosen, true), [chosen, reveal])

  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    stripWidth.current = nativeEvent.layout.width
    reveal(chosen, false)
  }

  const placeOf = (key: Key) => (event: LayoutChangeEvent) => {
    places.current.set(key, event.nativeEvent.layout)
    if (key === chosen) reveal(key, false)
  }

  return { strip: { ref, onLayout }, placeOf }
}
