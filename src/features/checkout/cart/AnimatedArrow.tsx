import { Animated } from 'react-native'

import { createLook } from '@/components/look'
import { usualTiming, useTransition } from '@/components/overlays/transition'
import { getImageUrlByGlobal } from '@/store/theme'

/** Points down, or turns to point up. */
export function AnimatedArrow({ rotated }: { rotated: boolean }) {
  const look = useLook()
  const { progress } = useTransition(rotated, { ...usualTiming, duration: 250 })
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] })
  return (
    <Animated.Image
      source={{ uri: getImageUrlByGlobal('icon／Dropdown@2x.png') }}
      style={[look.arrow, { transform: [{ rotate }] }]}
    />
  )
}

const useLook = createLook({ arrow: { width: 24, height: 24, marginLeft: 4 } })
