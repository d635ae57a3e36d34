import { useEventListener } from 'expo'
import { useVideoPlayer, VideoView } from 'expo-video'
import { type ReactElement, useEffect } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface VideoPlayerProps {
  src: string
  playing: boolean
  /** It has begun, or it has stopped: at its end, by its controls, or because it cannot be played. */
  onPlayingChange?: (playing: boolean) => void
  /** Width by height, as soon as they are known. */
  onShape?: (shape: number) => void
  controls?: boolean
  /** It begins again at its end. */
  loops?: boolean
  muted?: boolean
  /** The sound has gone or come back: by the player's controls, or because a browser refuses it. */
  onMutedChange?: (muted: boolean) => void
  style?: StyleProp<ViewStyle>
}

/** A video and, if wanted, its controls. Its owner starts and stops it, and follows what the member does. */
export function VideoPlayer({
  src,
  playing,
  onPlayingChange,
  onShape,
  controls = false,
  loops = false,
  muted = false,
  onMutedChange,
  style,
}: VideoPlayerProps): ReactElement {
  const player = useVideoPlayer(src, (created) => {
    created.loop = loops
  })
  useEffect(() => {
    player.muted = muted
  }, [player, muted])
  useEffect(() => {
    if (playing) player.play()
    else player.pause()
  }, [player, playing])

  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    // One that waits for the network goes on by itself.
    if (isPlaying || player.status !== 'loading') onPlayingChange?.(isPlaying)
  })
  useEventListener(player, 'playToEnd', () => {
    if (!loops) player.currentTime = 0
  })
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onPlayingChange?.(false)
  })
  useEventListener(player, 'mutedChange', (event) => onMutedChange?.(event.muted))
  useEventListener(player, 'videoTrackChange', ({ videoTrack }) => {
    if (videoTrack?.size.height) onShape?.(videoTrack.size.width / videoTrack.size.height)
  })
  return (
    <VideoView
      player={player}
      contentFit="cover"
      nativeControls={controls}
      // Android's usual surface lies on top of what scrolls over it, and has no round corners.
      surfaceType="textureView"
      style={style}
    />
  )
}
