import { useEffect, useState } from 'react'
import { Animated, type ViewProps } from 'react-native'

const HALF = 1000

/** Fades out and in again for as long as it is there. */
export function Pulse({ style, ...props }: ViewProps) {
  const [opacity] = useState(() => new Animated.Value(1))
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: HALF, useNativeDriver: true })
    const pulse = Animated.loop(Animated.sequence([to(0), to(1)]))
    pulse.start()
    return () => pulse.stop()
  }, [opacity])
  return <Animated.View {...props} style={[style, { opacity }]} />
}
