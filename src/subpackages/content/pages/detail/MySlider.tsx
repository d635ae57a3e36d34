import { useRef, useState } from 'react'
import { type GestureResponderEvent, Platform, StyleSheet, View, type ViewStyle } from 'react-native'

import { spokenSteps } from '@/components/inputs/spokenSteps'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { useWindow } from '@/platform/window'

/** The range starts at 0. Lengths are points. */
interface Props {
  label: string
  max: number
  /** The thumb snaps to it; what is reported does not. */
  step: number
  value?: number
  /** The value under the finger, as long as that is on the track. */
  onChanging?: (value: number) => void
  /** The value at release, which may lie outside the range. */
  onChange?: (value: number) => void
  disabled?: boolean
  height?: number
  width?: number
  thumbSize?: number
  thumbImage?: string
  minimumTrackTintColor?: string
  maximumTrackTintColor?: string
  processHeight?: number
}

/** What a screen reader's swipe moves it by, as a part of the range. */
const NUDGE = 0.1

/** A slider across the screen. */
export function MySlider({
  label,
  max,
  step,
  value = 0,
  onChanging,
  onChange,
  disabled = false,
  height = 40,
  width,
  thumbSize = 12,
  thumbImage,
  minimumTrackTintColor = '#577BFF',
  maximumTrackTintColor = '#dcdbdb',
  processHeight = 7,
}: Props) {
  const screenWidth = useWindow().width
  const processWidth = (width ?? screenWidth) - thumbSize
  const [held, setHeld] = useState<number>()
  const process = Math.min(Math.max(held ?? value / max, 0), 1)

  // In a wide browser window the app does not begin at the window's edge.
  const left = useRef(0)
  const fractionAt = ({ nativeEvent }: GestureResponderEvent) =>
    (nativeEvent.pageX - left.current - thumbSize / 2) / processWidth

  function follow(event: GestureResponderEvent) {
    const fraction = fractionAt(event)
    if (fraction < 0 || fraction > 1) return
    onChanging?.(fraction * max)
    setHeld((Math.round((fraction * max) / step) * step) / max)
  }

  function release(event: GestureResponderEvent) {
    onChange?.(fractionAt(event) * max)
    setHeld(undefined)
  }

  const thumb = {
    position: 'absolute',
    left: process * processWidth,
    width: thumbSize,
    height: thumbSize,
  } as const
  return (
    <View
      accessible
      role="slider"
      aria-label={label}
      aria-disabled={disabled}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(process * 100)}
      {...spokenSteps('增加', '减少', (by) => onChange?.(value + by * NUDGE * max))}
      style={[{ width: width ?? screenWidth, height }, keepsFinger]}
      onStartShouldSetResponder={() => !disabled}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        left.current = event.nativeEvent.pageX - event.nativeEvent.locationX
        follow(event)
        // Android's scroll view would else take the finger away.
        return true
      }}
      onResponderMove={follow}
      onResponderRelease={release}
      onResponderTerminate={release}
    >
      <View style={styles.parts}>
        <View style={[styles.track, { height: processHeight, marginHorizontal: thumbSize / 2 }]}>
          <View style={{ width: process * processWidth, backgroundColor: minimumTrackTintColor }} />
          <View style={{ flex: 1, backgroundColor: maximumTrackTintColor }} />
        </View>
        {thumbImage ? (
          <ImagePlus src={thumbImage} style={thumb} />
        ) : (
          <View style={[thumb, { borderRadius: thumbSize / 2, backgroundColor: '#fff' }]} />
        )}
      </View>
    </View>
  )
}

const keepsFinger = Platform.OS === 'web' && ({ touchAction: 'none' } as ViewStyle)

const styles = StyleSheet.create({
  parts: { flex: 1, justifyContent: 'center', pointerEvents: 'none' },
  track: { flexDirection: 'row' },
})
