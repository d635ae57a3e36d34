import { Pressable, Text } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { goPayAwardDetail, useRunningPayAward } from '@/features/receipts/payAwards'
import { getImageUrlByGlobal } from '@/store/theme'

import { describePayAward } from './billRules'

export function PayAwardBar() {
  const look = useLook()
  const award = useRunningPayAward()
  const { primary: color } = useThemeTones()
  if (!award) return null
  const { label, text } = describePayAward(award)
  return (
    <Pressable
      role="link"
      style={[look.bar, { backgroundColor: hexToRgba(color, 0.1) }]}
      onPress={() => goPayAwardDetail(award)}
    >
      {label !== '' && <Text style={[look.label, { backgroundColor: hexToRgba(color, 0.5) }]}>{label}</Text>}
      <Text style={[look.text, { color }]}>{text}</Text>
      <Image
        source={getImageUrlByGlobal('icon-arrow-right.png')}
        contentFit="contain"
        accessibilityLabel=""
        style={look.arrow}
      />
    </Pressable>
  )
}

const useLook = createLook({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 18, paddingHorizontal: 30 },
  label: { paddingVertical: 4, paddingHorizontal: 16, borderRadius: 20, fontSize: 22, color: '#fff' },
  text: { flex: 1, fontSize: 24 },
  arrow: { width: 28, height: 28 },
})
