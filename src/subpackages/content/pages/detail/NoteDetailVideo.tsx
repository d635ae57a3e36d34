import { type ReactNode, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { createLook } from '@/components/look'
import { Player } from '@/components/video/Player'
import type { VideoPlayerRef } from '@/platform/media/video'
import type { NoteVideo } from '@/services/content/note'
import { getImageUrlByGlobal } from '@/store/theme'

import { NoteSchedule } from './NoteSchedule'
import { ShareButton } from './ShareButton'

interface Props {
  noteVideo?: NoteVideo | null
  isCurrent: boolean
  openShareMenu: () => void
  onProgress: (seconds: number) => void
  /** Lies over the video's foot, above the progress bar. It is not drawn anew as the video goes on. */
  children: ReactNode
}

export function NoteDetailVideo({ noteVideo, isCurrent, openShareMenu, onProgress, children }: Props) {
  const look = useLook()
  const player = useRef<VideoPlayerRef>(null)
  const [videoDuration, setVideoDuration] = useState(Number(noteVideo?.videoDuration) || 0)
  const [currentTime, setCurrentTime] = useState(0)

  return (
    <View style={look.stage}>
      {!!noteVideo?.url && (
        <Player
          ref={player}
          src={noteVideo.url}
          active={isCurrent}
          resumes
          seekBar={false}
          playPicture={getImageUrlByGlobal('content/icon_palyer.png')}
          style={StyleSheet.absoluteFill}
          onDuration={setVideoDuration}
          onProgress={(seconds) => {
            setCurrentTime(seconds)
            onProgress(seconds)
          }}
        />
      )}
      <ShareButton style={look.share} onPress={openShareMenu} />
      <View style={look.overlay}>
        {children}
        <NoteSchedule
          videoDuration={videoDuration}
          currentTime={currentTime}
          onSeek={(seconds) => {
            setCurrentTime(seconds)
            player.current?.seek(seconds)
          }}
        />
      </View>
    </View>
  )
}

const useLook = createLook({
  stage: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#000000' },
  share: { top: 44, borderWidth: 2, borderColor: '#e3e3e3' },
  overlay: { paddingTop: 48, pointerEvents: 'box-none' },
})
