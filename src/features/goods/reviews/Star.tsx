import type { ImageStyle } from 'expo-image'

import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

export const SCORES = [1, 2, 3, 4, 5]

export function Star({ isLit, style }: { isLit: boolean; style: ImageStyle }) {
  const picture = isLit ? 'star_light.png' : 'start_not_light.png'
  return <Image source={getImageUrlByGlobal(picture)} accessibilityLabel="" style={style} />
}
