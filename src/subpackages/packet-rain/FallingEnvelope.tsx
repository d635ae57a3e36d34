import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, Platform, Pressable, StyleSheet } from 'react-native'

import { ImagePlus } from '@/components/pictures/ImagePlus'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import { getImageUrlByGlobal } from '@/store/theme'

import type { Envelope } from './initRainDrops'

interface Props {
  envelope: Envelope
  /** Where a fall ends. */
  ground: number
  onTap: () => void
}

/** It falls again and again. A tap opens it for the rest of that fall. */
export function FallingEnvelope({ envelope, ground, onTap }: Props) {
  const { x, y, width, height, duration } = envelope
  const [translateY] = useState(() => new Animated.Value(y))
  const [isOpen, setOpen] = useState(false)
  const isTouched = useRef(false)
  const isShown = useIsPageShown()

  useEffect(() => {
    if (!isShown) return undefined
    const useNativeDriver = Platform.OS !== 'web'
    function fall() {
      translateY.setValue(y)
      Animated.timing(translateY, {
        toValue: ground,
        duration,
        easing: Easing.linear,
        useNativeDriver,
      }).start(({ finished }) => {
        if (!finished) return
        setOpen(false)
        fall()
      })
    }
    fall()
    return () => translateY.stopAnimation()
  }, [isShown, translateY, y, ground, duration])

  function open() {
    setOpen(true)
    onTap()
  }

  // Each finger counts as it comes down: by the time that it lifts, the envelope has fallen on.
  function onTouchStart() {
    isTouched.current = true
    open()
  }

  // A mouse, a key and a screen reader press without a touch.
  function onPress() {
    if (!isTouched.current) open()
    isTouched.current = false
  }

  return (
    <Animated.View style={[styles.envelope, { left: x, width, height, transform: [{ translateY }] }]}>
      <Pressable
        role="button"
        aria-label="红包"
        style={styles.fill}
        onTouchStart={onTouchStart}
        onPress={onPress}
      >
        <ImagePlus
          src={getImageUrlByGlobal(isOpen ? 'packet-rain/envelope-open.png' : 'packet-rain/envelope.png')}
          mode="scaleToFill"
          style={styles.fill}
        />
      </Pressable>
    </Animated.View>
  )
}

const styles = StyleSheet.create({ envelope: { position: 'absolute', top: 0 }, fill: { flex: 1 } })
