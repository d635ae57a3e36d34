import { useMemo } from 'react'
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

import { scaled, useWindow } from '@/platform/window'
import { useStore } from '@/store/store'

type Style = ViewStyle | TextStyle | ImageStyle
type Styles<Names extends string> = Record<Names, ViewStyle & TextStyle & ImageStyle>

/** Numbers that are no lengths. */
const plain = new Set([
  'flex',
  'flexGrow',
  'flexShrink',
  'opacity',
  'zIndex',
  'fontWeight',
  'aspectRatio',
  'elevation',
])

function scaleStyle(style: object, width: number): Style {
  const entries = Object.entries(style).map(([name, value]) => [
    name,
    typeof value === 'number' && !plain.has(name) ? scaled(value, width) : value,
  ])
  return Object.fromEntries(entries)
}

/**
 * The style sheet of a component, in design pixels (750 to the screen's width), scaled once for each window width.
 * The second sheet is laid over the first in the simplicity look.
 *
 *     const useLook = createLook({ card: { width: 686, padding: 24 } }, { card: { backgroundColor: 'transparent' } })
 *     const look = useLook()
 */
export function createLook<Names extends string>(
  styles: Record<Names, Style>,
  simplicity: Partial<Record<NoInfer<Names>, Style>> = {},
) {
  const made = new Map<string, Styles<Names>>()

  function make(width: number, simple: boolean) {
    const sheet: Record<string, Style> = {}
    for (const name of Object.keys(styles) as Names[])
      sheet[name] = scaleStyle({ ...styles[name], ...(simple ? simplicity[name] : undefined) }, width)
    return StyleSheet.create(sheet as Styles<Names>)
  }

  return () => {
    const { width } = useWindow()
    const simple = useStore((state) => state.theme.entity?.styleMode === 1)
    return useMemo(() => {
      const key = `${width} ${simple}`
      const look = made.get(key) ?? make(width, simple)
      made.set(key, look)
      return look
    }, [width, simple])
  }
}
