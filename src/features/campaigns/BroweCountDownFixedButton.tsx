import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useState } from 'react'
import { Animated, Easing, Platform, StyleSheet, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { scaled } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

import { type BrowseTask, getRemainingTime, type PageIdentity } from './browseTask'
import { useBrowseTask } from './useBrowseTask'

const useNativeDriver = Platform.OS !== 'web'
const WIDTH = 160

interface Props extends PageIdentity {
  /** It has moved to the edge, mostly out of view. */
  hidden?: boolean
}

/** Tells how long the member must still stay on a page to earn its points. It stands beside the page's scroll area. */
export function BroweCountDownFixedButton({ hidden = false, ...identity }: Props) {
  const look = useLook()
  const progress = useBrowseTask(identity)
  const [slide] = useState(() => new Animated.Value(0))
  const hasTask = !!progress

  useEffect(() => {
    if (!hasTask) return
    const run = Animated.timing(slide, {
      toValue: hidden ? 0 : 1,
      duration: 300,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver,
    })
    run.start()
    return () => run.stop()
  }, [slide, hidden, hasTask])

  if (!progress) return null
  const between = (from: number, to: number) =>
    slide.interpolate({ inputRange: [0, 1], outputRange: [from, to] })
  return (
    <Animated.View
      role="timer"
      style={[look.badge, { opacity: between(0.5, 1), transform: [{ translateX: between(-scaled(80), 0) }] }]}
    >
      <ImagePlus src={getImageUrlByGlobal('check-in/browse-gift.png')} mode="aspectFit" style={look.gift} />
      <View style={look.bar}>
        <Fill task={progress.task} isCounting={progress.isCounting} />
        <Text numberOfLines={1} style={look.text}>{`${progress.restSecond}s后可领取`}</Text>
      </View>
    </Animated.View>
  )
}

/** Runs by itself while the count does. It slides in: a width could not be animated off the script's thread. */
function Fill({ task, isCounting }: { task: BrowseTask; isCounting: boolean }) {
  const [missing] = useState(() => new Animated.Value(1))
  useEffect(() => {
    const duration = getRemainingTime(task)
    missing.setValue(duration / (task.conditionTime || 1))
    if (!isCounting) return
    const run = Animated.timing(missing, { toValue: 0, duration, easing: Easing.linear, useNativeDriver })
    run.start()
    return () => run.stop()
  }, [missing, task, isCounting])

  const translateX = missing.interpolate({ inputRange: [0, 1], outputRange: [0, -scaled(WIDTH)] })
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
      <LinearGradient
        colors={['#fd9900', '#ff4731']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  )
}

const useLook = createLook({
  badge: { position: 'absolute', left: 0, bottom: 350, zIndex: 10, pointerEvents: 'none' },
  gift: { width: WIDTH, height: 142 },
  bar: {
    width: WIDTH,
    height: 44,
    marginTop: -40,
    borderRadius: 22,
    overflow: 'hidden',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  text: { fontSize: 22, color: '#fff', textAlign: 'center' },
})
