import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Animated, Easing, Platform, View } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { usePageEvents } from '@/platform/navigation/PageHost'
import type { LotteryDrawResult } from '@/services/games/lottery'
import { getImageUrlByGlobal } from '@/store/theme'

import { getLuckDeg } from './getLuckDeg'

export interface Spinner {
  /** As a tap on the pointer. */
  startRun: () => Promise<void>
}

interface Props {
  ref?: Ref<Spinner>
  /** Of one spin, in milliseconds. */
  time?: number
  /** How many segments the wheel has. */
  typeNumber?: number
  /** Whole turns before it stops. */
  circleNumber?: number
  pointerUrl?: string | null
  turntableUrl?: string | null
  /** Answers nothing when there is no draw, and tells the member why. */
  onGetLuckNumber: () => Promise<{ luckNumber?: number | null; rewardData: LotteryDrawResult } | undefined>
  onSuccess: (rewardData: LotteryDrawResult) => void
}

/** The wheel and its pointer. From a tap until the wheel stands still, further taps do nothing. */
export function LickDraw({
  ref,
  time = 2000,
  typeNumber = 8,
  circleNumber = 7,
  pointerUrl,
  turntableUrl,
  onGetLuckNumber,
  onSuccess,
}: Props) {
  const look = useLook()
  const { rotate, spin } = useSpin(time)
  const { run: startRun } = useAction(async () => {
    const drawn = await onGetLuckNumber()
    if (!drawn) return
    // A prize that has no place on the wheel shows at once.
    if (drawn.luckNumber) await spin(getLuckDeg(drawn.luckNumber, typeNumber, circleNumber).totalLuckDeg)
    onSuccess(drawn.rewardData)
  })
  useImperativeHandle(ref, () => ({ startRun }))

  return (
    <View style={[look.box, !turntableUrl && look.square]}>
      {!!turntableUrl && (
        <Animated.View role="img" aria-label="转盘" style={{ transform: [{ rotate }] }}>
          <ImagePlus src={turntableUrl} mode="widthFix" style={look.wheel} />
        </Animated.View>
      )}
      <ImagePlus
        src={pointerUrl || getImageUrlByGlobal('draw_default_pointer_bg.png')}
        alt="抽奖"
        mode="widthFix"
        style={look.pointer}
        onClick={() => void startRun()}
      />
    </View>
  )
}

/** A wheel that nobody sees any more is at its end at once. */
function useSpin(duration: number) {
  const [angle] = useState(() => new Animated.Value(0))
  const [rotate] = useState(() =>
    angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] }),
  )
  const finish = useRef<() => void>(undefined)
  usePageEvents({ hide: () => finish.current?.() })

  const spin = (toValue: number) =>
    new Promise<void>((resolve) => {
      finish.current = () => {
        finish.current = undefined
        angle.setValue(toValue)
        resolve()
      }
      angle.setValue(0)
      const useNativeDriver = Platform.OS !== 'web'
      Animated.timing(angle, { toValue, duration, easing: Easing.linear, useNativeDriver }).start(() =>
        finish.current?.(),
      )
    })
  return { rotate, spin }
}

const useLook = createLook({
  // The corners of the turning picture must not widen the page.
  box: {
    width: 612,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  square: { height: 612 },
  wheel: { width: 612 },
  pointer: { position: 'absolute', width: 200 },
})
