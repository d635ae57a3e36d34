import { useState } from 'react'

import { VideoPlayer } from '@/platform/media/video'

import { useFollowState } from '../hooks/useFollowState'

interface Props {
  src: string
  /** Turning false pauses the video. */
  status: boolean
  onPlay?: () => void
}

const USUAL_SHAPE = 16 / 9

/** A video as wide as its text, in its own proportions. */
export function RichTextVideo({ src, status, onPlay }: Props) {
  const [shape, setShape] = useState(USUAL_SHAPE)
  const [isPlaying, setPlaying] = useFollowState(status)

  function follow(plays: boolean) {
    setPlaying(plays)
    if (plays) onPlay?.()
  }

  return (
    <VideoPlayer
      src={src}
      playing={isPlaying}
      onPlayingChange={follow}
      onShape={setShape}
      controls
      style={{ width: '100%', aspectRatio: shape }}
    />
  )
}
