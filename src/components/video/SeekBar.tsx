import { useRef, useState } from 'react'
import { type GestureResponderEvent, Platform, View } from 'react-native'

import { spokenSteps } from '../inputs/spokenSteps'
import { createLook } from '../look'

interface Props {
  /** From 0 to 1. */
  progress: number
  onSeek: (progress: number) => void
  onDraggingChange: (dragging: boolean) => void
  dragging: boolean
}

const STEP = 0.1
const withinBar = (share: number) => Math.min(Math.max(share, 0), 1)

/** How far a video has played. A tap or a drag moves it. */
export function SeekBar({ progress, onSeek, dragging, onDraggingChange }: Props) {
  const look = useLook()
  const [width, setWidth] = useState(0)
  const left = useRef(0)

  function follow({ nativeEvent }: GestureResponderEvent) {
    if (width > 0) onSeek(withinBar((nativeEvent.pageX - left.current) / width))
  }

  return (
    <View
      accessible
      role="slider"
      aria-label="播放进度"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress * 100)}
      {...spokenSteps('快进', '快退', (by) => onSeek(withinBar(progress + by * STEP)))}
      style={look.area}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        left.current = event.nativeEvent.pageX - event.nativeEvent.locationX
        onDraggingChange(true)
        follow(event)
        // Else Android's scroll view would take over the drag.
        return true
      }}
      onResponderMove={follow}
      onResponderRelease={() => onDraggingChange(false)}
      onResponderTerminate={() => onDraggingChange(false)}
    >
      <View style={[look.track, dragging && look.held]}>
        <View style={[look.played, { width: `${progress * 100}%` }]} />
      </View>
    </View>
  )
}

const useLook = createLook({
  area: {
    position: 'absolute',
    left: 32,
    right: 32,
    bottom: 0,
    height: 64,
    justifyContent: 'center',
    ...(Platform.OS === 'web' && { touchAction: 'none' }),
  },
  track: {
    height: 4,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
    pointerEvents: 'none',
  },
  held: { height: 8 },
  played: { height: '100%', backgroundColor: '#fff' },
})
