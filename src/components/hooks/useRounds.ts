import { useEffect, useState } from 'react'
import { Animated, Easing, Platform } from 'react-native'

import { useIsInSight } from '../states/Pane'

/** Goes from 0 to 1 again and again, each time in `duration` milliseconds. It rests while nobody sees it. */
export function useRounds(duration: number, isWanted = true) {
  const [value] = useState(() => new Animated.Value(0))
  const isMoving = useIsInSight() && isWanted
  useEffect(() => {
    if (!isMoving) return
    value.setValue(0)
    const rounds = Animated.loop(
      Animated.timing(value, {
        toValue: 1,
        duration,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: Platform.OS !== 'web',
      }),
    )
    rounds.start()
    return () => rounds.stop()
  }, [value, duration, isMoving])
  return value
}
