import { type CSSProperties, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { StyleSheet } from 'react-native'

import type { VideoPlayerProps } from './video'

/** A browser plays no sound before the page has been touched. Without controls, the next start brings it back. */
async function playSomehow(video: HTMLVideoElement, muted: boolean) {
  if (!video.controls) video.muted = muted
  try {
    await video.play()
  } catch (error) {
    if ((error as Error).name !== 'NotAllowedError') throw error
    video.muted = true
    await video.play()
  }
}

const wasStopped = (error: unknown) => (error as Error).name === 'AbortError'

export function VideoPlayer({
  src,
  playing,
  onPlayingChange,
  onShape,
  ref,
  onDuration,
  onProgress,
  onLoadingChange,
  onError,
  fit = 'cover',
  controls = false,
  loops = false,
  muted = false,
  onMutedChange,
  style,
}: VideoPlayerProps) {
  const video = useRef<HTMLVideoElement>(null)
  useImperativeHandle(ref, () => ({
    seek(seconds) {
      video.current!.currentTime = seconds
    },
  }))
  const onFailure = useEffectEvent((error: unknown) => {
    if (!wasStopped(error)) onPlayingChange?.(false)
  })
  useEffect(() => {
    if (playing) playSomehow(video.current!, muted).catch((error) => onFailure(error))
    else video.current!.pause()
  }, [playing, muted, src])
  return (
    <video
      ref={video}
      src={src}
      controls={controls}
      loop={loops}
      playsInline
      preload="metadata"
      style={{ objectFit: fit, ...(StyleSheet.flatten(style) as CSSProperties) }}
      onPlaying={() => onPlayingChange?.(true)}
      onVolumeChange={({ currentTarget }) => onMutedChange?.(currentTarget.muted)}
      onPause={() => onPlayingChange?.(false)}
      onEnded={({ currentTarget }) => {
        currentTarget.currentTime = 0
      }}
      onDurationChange={({ currentTarget: { duration } }) => {
        if (Number.isFinite(duration)) onDuration?.(duration)
      }}
      onTimeUpdate={({ currentTarget }) => onProgress?.(currentTarget.currentTime)}
      onWaiting={() => onLoadingChange?.(true)}
      onCanPlay={() => onLoadingChange?.(false)}
      onError={() => {
        onLoadingChange?.(false)
        onError?.()
      }}
      onLoadedMetadata={({ currentTarget: { videoWidth, videoHeight } }) => {
        if (videoHeight) onShape?.(videoWidth / videoHeight)
      }}
    />
  )
}
