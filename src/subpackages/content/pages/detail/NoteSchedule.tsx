import { useState } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

import { MySlider } from './MySlider'

interface Props {
  videoDuration: number
  currentTime: number
  onSeek: (seconds: number) => void
}

/** In seconds. Nobody looks for a place in a video that is no longer. */
const SHORT = 10

const twoDigits = (count: number) => String(Math.floor(count)).padStart(2, '0')
const secondsToMMSS = (seconds: number) => `${twoDigits(seconds / 60)}:${twoDigits(seconds % 60)}`

/** The progress bar of a video note. */
export function NoteSchedule({ videoDuration, currentTime, onSeek }: Props) {
  const look = useLook()
  /** The place under the finger, while there is one. */
  const [tipValue, setTipValue] = useState<number>()
  if (videoDuration <= SHORT) return null
  return (
    <View style={tipValue === undefined && look.resting}>
      {tipValue !== undefined && (
        <Text style={look.tip}>{`${secondsToMMSS(tipValue)}/${secondsToMMSS(videoDuration)}`}</Text>
      )}
      <MySlider
        label="播放进度"
        max={videoDuration}
        step={0.2}
        value={tipValue ?? currentTime}
        height={20}
        processHeight={2}
        minimumTrackTintColor="#fff"
        maximumTrackTintColor="#787878"
        onChanging={setTipValue}
        onChange={(seconds) => {
          onSeek(Math.min(Math.max(seconds, 0), videoDuration))
          setTipValue(undefined)
        }}
      />
    </View>
  )
}

const useLook = createLook({
  resting: { opacity: 0.7 },
  tip: {
    position: 'absolute',
    bottom: '100%',
    alignSelf: 'center',
    marginBottom: 16,
    fontSize: 24,
    color: '#ffffff',
  },
})
