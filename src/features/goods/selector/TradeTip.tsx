import { Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

/** Says which customs limit a purchase breaks. */
export function TradeTip({ text }: { text: string }) {
  const look = useLook()
  const { primary: color, isSimple } = useThemeTones()
  return (
    <View role="alert" style={[look.tip, isSimple && { backgroundColor: hexToRgba(color, 0.1) }]}>
      <Image source={getImageUrlByGlobal('icon-explain-danger.png')} tintColor={color} style={look.icon} />
      <Text style={[look.text, isSimple && { color }]}>{text}</Text>
    </View>
  )
}

const useLook = createLook({
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    paddingHorizontal: 32,
    backgroundColor: '#fff7e8',
  },
  icon: { width: 28, height: 28 },
  text: { flex: 1, fontSize: 24, lineHeight: 34, color: '#8a5a00' },
})
