import { useEffect, useState } from 'react'
import { Animated, Easing, Platform, View } from 'react-native'

import { createLook } from '@/components/look'
import { useIsInSight } from '@/components/states/Pane'

interface Props {
  currentIndex: number
  count: number
  /** Milliseconds for which a picture stays. */
  duration: number
}

/** A segment for each picture. That of the current one fills until the next comes. */
export function FeedFlowProductPagination({ currentIndex, count, duration }: Props) {
  const look = useLook()
  const isInSight = useIsInSight()
  if (count <= 1 || !isInSight) return null
  return (
    <View style={look.row}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[look.segment, index < currentIndex && look.passed]}>
          {index === currentIndex && <Fill duration={duration} />}
        </View>
      ))}
    </View>
  )
}

function Fill({ duration }: { duration: number }) {
  const look = useLook()
  const [scaleX] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web'
    const filling = Animated.timing(scaleX, { toValue: 1, duration, easing: Easing.linear, useNativeDriver })
    filling.start()
    return () => filling.stop()
  }, [scaleX, duration])
  return <Animated.View style={[look.fill, { transform: [{ scaleX }] }]} />
}

const useLook = createLook({
  row: {
    position: 'absolute',
    left: 32,
    right: 32,
    bottom: 324,
    flexDirection: 'row',
    gap: 12,
    pointerEvents: 'none',
  },
  segment: {
    flex: 1,
    height: 6,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  passed: { backgroundColor: '#fff' },
  fill: { flex: 1, transformOrigin: 'left', backgroundColor: '#fff' },
})
