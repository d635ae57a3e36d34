import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Easing, Platform, View } from 'react-native'

import { getPx } from '@/common/pure/layout'
import { useIsPageShown } from '@/platform/navigation/PageHost'

const PAUSE = 3000
const MOVE = 800

interface Props {
  rows: ReactNode[]
  /** In design pixels. Large letters may need more. */
  rowHeight: number
}

/** A window of two rows, through which more than two go round, one row at a time. */
export function RollingRows({ rows, rowHeight }: Props) {
  const [tallest, setTallest] = useState(0)
  const height = Math.max(getPx(rowHeight), tallest)
  const isRolling = useIsPageShown() && rows.length > 2
  // The rows are laid out on an endless band, of which only the piece at the window is drawn.
  const [top, setTop] = useState(0)
  const [position] = useState(() => new Animated.Value(0))

  useEffect(() => {
    if (!isRolling) return undefined
    const timer = setInterval(() => setTop((last) => last + 1), PAUSE)
    return () => clearInterval(timer)
  }, [isRolling])

  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web'
    const move = Animated.timing(position, {
      toValue: -top * height,
      duration: MOVE,
      easing: Easing.ease,
      useNativeDriver,
    })
    move.start()
    return () => move.stop()
  }, [position, top, height])

  if (rows.length <= 2) return rows
  return (
    <View style={{ height: 2 * height, overflow: 'hidden' }}>
      {[top - 1, top, top + 1].map((place) => (
        <Animated.View
          key={place}
          aria-hidden={place < top}
          onLayout={({ nativeEvent }) => setTallest((last) => Math.max(last, nativeEvent.layout.height))}
          style={{
            position: 'absolute',
            left: 0,
            right: 0,
            top: place * height,
            transform: [{ translateY: position }],
          }}
        >
          {rows[place % rows.length]}
        </Animated.View>
      ))}
    </View>
  )
}
