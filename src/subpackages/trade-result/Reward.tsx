import { LinearGradient } from 'expo-linear-gradient'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

/** The points that an order has earned. */
export function Reward({ amount }: { amount: number }) {
  const look = useLook()
  return (
    <LinearGradient
      colors={['rgba(249, 164, 52, 0.09)', 'rgba(249, 164, 52, 0)']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={look.card}
    >
      <ImagePlus src={getImageUrlByGlobal('point-icon.png')} style={look.icon} />
      <View style={look.words}>
        <Text style={look.title}>恭喜获得{amount}积分</Text>
        <Text style={look.line}>积分已放入您的积分账户,可在我的积分查看</Text>
      </View>
    </LinearGradient>
  )
}

const useLook = createLook({
  card: {
    minHeight: 116,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingLeft: 24,
    borderRadius: 8,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
  },
  icon: { width: 56, height: 56 },
  words: { flex: 1, gap: 4 },
  title: { fontSize: 26, fontWeight: 500, color: '#000' },
  line: { fontSize: 22, color: '#999999' },
})
