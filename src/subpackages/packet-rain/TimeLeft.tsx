import { useEffect, useState } from 'react'
import { Animated, Easing, Platform, StyleSheet, Text, View } from 'react-native'

import { getNavBarHeight } from '@/common/pure/layout'
import { useDeadline } from '@/components/hooks/useDeadline'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import { getImageUrlByGlobal } from '@/store/theme'

/** In layout units: the length of the bar, which its strip and its light travel. */
const TRAVEL = 200

/** The time of a rain, as a bar that runs out and in seconds. */
export function TimeLeft({ duration, onEnd }: { duration: number; onEnd: () => void }) {
  const [endsAt] = useState(() => Date.now() + duration)
  const seconds = useDeadline(endsAt, onEnd) / 1000
  const [translateX] = useState(() => new Animated.Value(0))
  const isShown = useIsPageShown()

  useEffect(() => {
    if (!isShown) return undefined
    const left = Math.max(0, endsAt - Date.now())
    translateX.setValue(-TRAVEL * (1 - left / duration))
    const useNativeDriver = Platform.OS !== 'web'
    Animated.timing(translateX, {
      toValue: -TRAVEL,
      duration: left,
      easing: Easing.linear,
      useNativeDriver,
    }).start()
    return () => translateX.stopAnimation()
  }, [isShown, endsAt, duration, translateX])

  const moving = { transform: [{ translateX }] }
  return (
    <View role="timer" style={[styles.header, { top: getNavBarHeight() + 8 }]}>
      <Text style={styles.text}>剩余时间</Text>
      <View style={styles.bar}>
        <Animated.View style={moving}>
          <ImagePlus
            src={getImageUrlByGlobal('packet-rain/time-line.png')}
            mode="scaleToFill"
            style={styles.strip}
          />
          <ImagePlus
            src={getImageUrlByGlobal('packet-rain/time-light.png')}
            mode="scaleToFill"
            style={styles.light}
          />
        </Animated.View>
      </View>
      <Text style={[styles.text, styles.seconds]}>{seconds}S</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    alignSelf: 'center',
    paddingVertical: 6,
    paddingHorizontal: 10,
    gap: 6,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    pointerEvents: 'none',
  },
  text: { fontSize: 13, color: '#fff' },
  seconds: { minWidth: 26, fontWeight: 700, textAlign: 'right' },
  bar: { width: TRAVEL, borderRadius: 6, overflow: 'hidden', backgroundColor: 'rgba(255, 255, 255, 0.25)' },
  strip: { width: TRAVEL, height: 12 },
  light: { position: 'absolute', left: TRAVEL - 40, width: 40, height: 12 },
})
