import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'

import { ImageSplashMode } from '@/common/enums/splash'
import { Image } from '@/components/pictures/Image'
import { Swiper } from '@/components/swiper/Swiper'
import { useWindow } from '@/platform/window'
import type { OldLink } from '@/services/mall/popUpAd'
import type { SplashPicture } from '@/services/mall/splashAd'

interface Props {
  mode?: ImageSplashMode | null
  medias?: SplashPicture[] | null
  /** Seconds for each picture. */
  interval?: number | null
  onClick: (link?: OldLink) => void
}

/** All pictures in turn, or one that chance has chosen. */
export function SplashImage({ mode, medias, interval, onClick }: Props) {
  const { width, height } = useWindow()
  const [chance] = useState(Math.random)
  const chosen = medias?.[Math.floor(chance * medias.length)]
  const draw = ({ picture, config }: SplashPicture, position = 0) => (
    <Pressable
      key={position}
      role={config ? 'button' : undefined}
      aria-label="广告图片"
      style={{ width, height }}
      onPress={() => onClick(config ?? undefined)}
    >
      <Image source={picture?.[0]?.path} contentFit="contain" style={styles.picture} />
    </Pressable>
  )

  if (mode !== ImageSplashMode.Carousel) return chosen && draw(chosen)
  return (
    <Swiper autoplay circular interval={(interval || 5) * 1000} style={{ width, height }}>
      {medias?.map(draw)}
    </Swiper>
  )
}

const styles = StyleSheet.create({ picture: { flex: 1 } })
