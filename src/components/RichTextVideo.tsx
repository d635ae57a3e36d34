import { useEvent, useEventListener } from 'expo'
import { useVideoPlayer, VideoView } from 'expo-video'
import { useEffect } from 'react'
import { Platform, type ViewStyle } from 'react-native'

interface Props {
  src: string
  /** Turning false pauses the video. */
  status: boolean
  onPlay?: () => void
}

const USUAL_SHAPE = 16 / 9

/** A video as wide as its text, in its own proportions. */
export function RichTextVideo({ src, status, onPlay }: Props) {
  const player = useVideoPlayer(src)
  const { videoTrack } = useEvent(player, 'videoTrackChange', { videoTrack: player.videoTrack })
  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    if (isPlaying) onPlay?.()
  })
  useEffect(() => {
    if (!status) player.pause()
  }, [player, status])

  const size = videoTrack?.size
  // The browser knows the proportions and doesn't tell them.
  const shape = Platform.OS === 'web' ? `auto ${USUAL_SHAPE}` : size ? size.width / size.height : USUAL_SHAPE
  return (
    <VideoView
      player={player}
      contentFit="contain"
      style={{ width: '100%', aspectRatio: shape } as ViewStyle}
    />
  )
}
