import { Children, type ReactNode, type Ref, useImperativeHandle, useState } from 'react'
import { Animated, Platform, type StyleProp, View, type ViewStyle } from 'react-native'

import { usePageEvents } from '@/platform/navigation/PageHost'

const SPIN = 3000
/** At least so many pictures pass the window in one spin. */
const PASSING = 45

export interface Reel {
  /** Ends with the first picture in the window. */
  spin: () => Promise<void>
}

interface Props {
  ref: Ref<Reel>
  /** Of the window and of each picture, in the screen's own units. */
  height: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A reel of pictures, which stand several times one under another so that it seems endless. */
export function InfinityCycle({ ref, height, style, children }: Props) {
  const [offset] = useState(() => new Animated.Value(0))
  const count = Children.count(children) || 1
  const copies = Math.ceil(PASSING / count)

  useImperativeHandle(ref, () => ({
    async spin() {
      const toValue = -count * copies * height
      const turn = Animated.timing(offset, {
        toValue,
        duration: SPIN,
        useNativeDriver: Platform.OS !== 'web',
      })
      await new Promise((resolve) => turn.start(resolve))
      offset.setValue(0)
    },
  }))
  usePageEvents({ hide: () => offset.stopAnimation() })

  return (
    <View aria-hidden style={[style, { height, overflow: 'hidden' }]}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        {Array.from({ length: copies + 1 }, (_, copy) => (
          <View key={copy}>{children}</View>
        ))}
      </Animated.View>
    </View>
  )
}
