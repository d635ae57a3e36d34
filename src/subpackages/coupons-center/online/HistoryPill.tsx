import { Pressable, Text } from 'react-native'

import { getPx, SAFE_BOTTOM_HEIGHT } from '@/common/pure/layout'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

export function HistoryPill({ onPress }: { onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable
      role="button"
      style={[look.pill, { bottom: getPx(140) + SAFE_BOTTOM_HEIGHT }]}
      onPress={() => onPress()}
    >
      <Text style={look.text}>历史优惠券</Text>
      <ImagePlus src={getImageUrlByGlobal('icon-right.png')} style={look.arrow} />
    </Pressable>
  )
}

const useLook = createLook({
  pill: {
    position: 'absolute',
    alignSelf: 'center',
    minWidth: 248,
    height: 96,
    paddingHorizontal: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 48,
    backgroundColor: '#fff',
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.14)',
  },
  text: { fontSize: 28, color: '#333' },
  arrow: { width: 28, height: 28 },
})
