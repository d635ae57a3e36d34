import { useEffect, useEffectEvent, useRef } from 'react'
import { Platform, type View } from 'react-native'

const keys: Record<string, number> = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -5,
  PageDown: 5,
  Home: -Infinity,
  End: Infinity,
}

/**
 * Turns a picker's column with the mouse's wheel and the keys, which only a browser has. The page behind does not get
 * these events, or it would scroll too.
 */
export function useWheelKeys(rowHeight: number, turn: (rows: number) => void) {
  const ref = useRef<View>(null)
  const onTurn = useEffectEvent(turn)

  useEffect(() => {
    if (Platform.OS !== 'web') return
    const column = ref.current as unknown as HTMLElement
    const events = new AbortController()
    const { signal } = events
    let scrolled = 0

    column.addEventListener(
      'wheel',
      (event) => {
        event.preventDefault()
        event.stopPropagation()
        scrolled += Math.min(Math.max(event.deltaY / rowHeight, -1), 1)
        const rows = Math.trunc(scrolled)
        scrolled -= rows
        if (rows) onTurn(rows)
      },
      { signal, passive: false },
    )
    column.addEventListener(
      'keydown',
      (event) => {
        const rows = keys[event.key]
        if (!rows) return
        event.preventDefault()
        onTurn(rows)
      },
      { signal },
    )
    column.addEventListener('touchmove', (event) => event.preventDefault(), { signal, passive: false })
    return () => events.abort()
  }, [rowHeight])

  return { ref, tabIndex: 0 as const }
}
