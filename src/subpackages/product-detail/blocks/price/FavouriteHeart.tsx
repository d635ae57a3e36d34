import { Pressable } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  /** As long as it is not known, there is no heart: an empty one would be wrong for those who keep the goods. */
  isFavourite?: boolean
  /** The picture of the empty heart. */
  outline?: string
  onPress?: () => void
}

export function FavouriteHeart({ isFavourite, outline = 'following-normal.png', onPress }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  if (isFavourite === undefined) return null
  return (
    <Pressable
      role="button"
      aria-label={isFavourite ? '取消收藏' : '收藏'}
      hitSlop={12}
      style={({ pressed }) => pressed && look.pressed}
      onPress={() => onPress?.()}
    >
      <Image
        source={getImageUrlByGlobal(isFavourite ? 'theme/heart.png' : outline)}
        tintColor={isFavourite ? primary : undefined}
        accessibilityLabel=""
        style={look.heart}
      />
    </Pressable>
  )
}

const useLook = createLook({ heart: { width: 44, height: 44 }, pressed: { opacity: 0.4 } })
