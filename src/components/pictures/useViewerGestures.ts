import { useEffect, useState } from 'react'
import { Animated, type GestureResponderEvent, PanResponder, Platform } from 'react-native'

import { getWindow } from '@/platform/window'

import { countTurn, moveZoom, type Point, WHOLE, type Zoom } from './viewerGeometry'

const TAP_SLOP = 8
const DOUBLE_TAP_TIME = 250
const DOUBLE_TAP_SCALE = 2.5
const movement = { duration: 220, useNativeDriver: Platform.OS !== 'web' }

function fromMiddle({ pageX, pageY }: { pageX: number; pageY: number }): Point {
  const { left, width, height } = getWindow()
  return { x: pageX - left - width / 2, y: pageY - height / 2 }
}

/** Where the fingers are together, and how far apart: 0 for a single one. */
function readFingers({ nativeEvent }: GestureResponderEvent) {
  const [first = fromMiddle(nativeEvent), second = first] = nativeEvent.touches.map(fromMiddle)
  return {
    x: (first.x + second.x) / 2,
    y: (first.y + second.y) / 2,
    spread: Math.hypot(first.x - second.x, first.y - second.y),
  }
}

/** A drag turns the pictures or moves an enlarged one; two fingers or a double tap enlarge; a single tap closes. */
export function useViewerGestures(count: number, first: number, close: () => void) {
  const [index, setIndex] = useState(first)

  const [gestures] = useState(() => {
    const position = new Animated.Value(first)
    const shown = { scale: new Animated.Value(1), x: new Animated.Value(0), y: new Animated.Value(0) }
    let page = first
    let zoom = WHOLE
    let fingers = { x: 0, y: 0, spread: 0 }
    let doing: 'tap' | 'turn' | 'zoom' = 'tap'
    let isSecondTouch = false
    let closing: ReturnType<typeof setTimeout> | undefined

    function show(next: Zoom, animated: boolean) {
      zoom = next
      for (const name of ['scale', 'x', 'y'] as const) {
        if (animated) Animated.timing(shown[name], { ...movement, toValue: next[name] }).start()
        else shown[name].setValue(next[name])
      }
    }

    function turn(by: number) {
      page = Math.min(Math.max(page + by, 0), count - 1)
      if (by) show(WHOLE, false)
      setIndex(page)
      Animated.timing(position, { ...movement, toValue: page }).start()
    }

    function tap() {
      if (!isSecondTouch) closing = setTimeout(close, DOUBLE_TAP_TIME)
      else
        show(zoom.scale > 1 ? WHOLE : moveZoom(zoom, fingers, fingers, DOUBLE_TAP_SCALE, getWindow()), true)
    }

    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant(event) {
        isSecondTouch = closing !== undefined
        clearTimeout(closing)
        closing = undefined
        doing = 'tap'
        fingers = readFingers(event)
      },
      onPanResponderMove(event, { dx, dy }) {
        const [before, now] = [fingers, readFingers(event)]
        fingers = now
        if (doing === 'tap' && (now.spread || Math.hypot(dx, dy) > TAP_SLOP))
          doing = now.spread || zoom.scale > 1 ? 'zoom' : 'turn'
        if (doing === 'turn')
          position.setValue(Math.min(Math.max(page - dx / getWindow().width, -0.2), count - 0.8))
        // A finger that comes or goes shifts the middle of the fingers, and must not move the picture.
        if (doing === 'zoom' && !before.spread === !now.spread)
          show(moveZoom(zoom, before, now, now.spread ? now.spread / before.spread : 1, getWindow()), false)
      },
      onPanResponderRelease(_, { dx, vx }) {
        if (doing === 'tap') tap()
        if (doing === 'turn') turn(countTurn(dx / getWindow().width, vx))
      },
      onPanResponderTerminate: () => turn(0),
    })
    const transform = [{ translateX: shown.x }, { translateY: shown.y }, { scale: shown.scale }]
    return { panHandlers, position, transform, turn, stop: () => clearTimeout(closing) }
  })
  useEffect(() => gestures.stop, [gestures])
  return { ...gestures, index }
}
