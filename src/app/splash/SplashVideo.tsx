import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { VideoPlayer } from '@/platform/media/video'
import type { OldLink } from '@/services/mall/popUpAd'
import type { SplashFilm } from '@/services/mall/splashAd'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  medias?: SplashFilm | null
  onPress: (link?: OldLink) => void
}

export function SplashVideo({ medias, onPress }: Props) {
  const look = useLook()
  const [muted, setMuted] = useState(false)
  const film = medias?.video?.[0]?.path
  return (
    <View style={styles.screen}>
      <Pressable
        role="button"
        aria-label="广告视频"
        style={styles.screen}
        onPress={() => onPress(medias?.config ?? undefined)}
      >
        {!!film && (
          <VideoPlayer src={film} playing loops muted={muted} onMutedChange={setMuted} style={styles.video} />
        )}
      </Pressable>
      <Pressable
        role="switch"
        aria-checked={!muted}
        aria-label="声音"
        style={look.sound}
        onPress={() => setMuted(!muted)}
      >
        <Image
          source={getImageUrlByGlobal(muted ? 'icon-muted.png' : 'icon-unmuted.png')}
          style={look.icon}
        />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  video: { flex: 1, minHeight: 0, pointerEvents: 'none' },
})

const useLook = createLook({
  sound: { position: 'absolute', top: 100, left: 32 },
  icon: { width: 60, height: 60 },
})
