import { Image } from 'expo-image'
import { useVideoPlayer, VideoView } from 'expo-video'
import { useEffect, useState } from 'react'
import { Platform, Pressable, StyleSheet, View } from 'react-native'

import { getImageUrlByGlobal } from '@/app/store/theme'
import { createLook } from '@/components/look'
import type { OldLink } from '@/services/popUpAd'
import type { SplashFilm } from '@/services/splashAd'

interface Props {
  medias?: SplashFilm
  onPress: (link?: OldLink) => void
}

/** A browser plays no sound before the page has been touched, and would not play the video at all. */
const startsMuted = () => Platform.OS === 'web' && !navigator.userActivation?.hasBeenActive

export function SplashVideo({ medias, onPress }: Props) {
  const look = useLook()
  const [muted, setMuted] = useState(startsMuted)
  const player = useVideoPlayer(medias?.video[0]?.path ?? null, (created) => {
    created.loop = true
  })
  useEffect(() => {
    player.muted = muted
    player.play()
  }, [player, muted])

  return (
    <View style={styles.screen}>
      <Pressable
        role="button"
        aria-label="广告视频"
        style={styles.screen}
        onPress={() => onPress(medias?.config)}
      >
        <VideoView player={player} contentFit="cover" nativeControls={false} style={styles.video} />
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

const styles = StyleSheet.create({ screen: { flex: 1 }, video: { flex: 1, pointerEvents: 'none' } })

const useLook = createLook({
  sound: { position: 'absolute', top: 100, left: 32 },
  icon: { width: 60, height: 60 },
})
