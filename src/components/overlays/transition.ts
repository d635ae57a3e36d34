import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing, Platform } from 'react-native'

const easings = {
  ease: Easing.ease,
  'ease-in': Easing.in(Easing.ease),
  'ease-out': Easing.out(Easing.ease),
  'ease-in-out': Easing.inOut(Easing.ease),
  linear: Easing.linear,
}

export interface Timing {
  /** Milliseconds. */
  duration: number
  delay: number
  easing: keyof typeof easings
}

export const usualTiming: Timing = { duration: 200, delay: 0, easing: 'ease-in-out' }

/**
 * Moves a view in and out. `progress` runs from 0, out of sight, to 1; `shown` is true until the view has moved out.
 * `onRest` is called at the end of each movement, unless the movement was interrupted.
 */
export function useTransition(visible: boolean, timing = usualTiming, onRest?: (visible: boolean) => void) {
  const [progress] = useState(() => new Animated.Value(0))
  const [shown, setShown] = useState(visible)
  if (visible && !shown) setShown(true)

  const move = useEffectEvent(() =>
    Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: timing.duration,
      delay: timing.delay,
      easing: easings[timing.easing],
      useNativeDriver: Platform.OS !== 'web',
    }),
  )
  const rest = useEffectEvent(() => {
    setShown(visible)
    onRest?.(visible)
  })
  useEffect(() => {
    const movement = move()
    movement.start(({ finished }) => {
      if (finished) rest()
    })
    return () => movement.stop()
  }, [visible])

  return { shown, progress }
}
