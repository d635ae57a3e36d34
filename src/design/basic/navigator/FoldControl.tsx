import { Pressable } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

/** Opens and closes what lies above it. */
export function FoldControl({ isFolded, onPress }: { isFolded: boolean; onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable
      role="button"
      aria-label={isFolded ? '展开' : '收起'}
      aria-expanded={!isFolded}
      hitSlop={12}
      style={look.strip}
      onPress={onPress}
    >
      <Image
        source={getImageUrlByGlobal(isFolded ? 'arrow-bottom.jpg' : 'arrow-top.jpg')}
        style={look.arrow}
      />
    </Pressable>
  )
}

const useLook = createLook({
  strip: { height: 32, alignItems: 'center' },
  arrow: { width: 32, height: 32 },
})
