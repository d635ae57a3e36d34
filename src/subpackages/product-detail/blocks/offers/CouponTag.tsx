import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

/** A coupon's name on a small ticket. */
export function CouponTag({ text }: { text: string }) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const color = isSimple ? primary : '#FF3215'
  return (
    <View style={look.ticket}>
      <View style={[look.box, { borderColor: color }]}>
        <Text numberOfLines={1} style={[look.text, { color }]}>
          {text}
        </Text>
      </View>
      <View style={[look.notch, look.left, { borderColor: color }]} />
      <View style={[look.notch, look.right, { borderColor: color }]} />
    </View>
  )
}

const useLook = createLook(
  {
    ticket: { flexShrink: 0, justifyContent: 'center', overflow: 'hidden' },
    box: { minHeight: 32, justifyContent: 'center', paddingHorizontal: 10, borderWidth: 2, borderRadius: 4 },
    text: { fontSize: 20, fontWeight: 300 },
    notch: {
      position: 'absolute',
      width: 10,
      height: 10,
      borderWidth: 2,
      borderRadius: 5,
      backgroundColor: '#fff',
    },
    left: { left: -5 },
    right: { right: -5 },
  },
  { box: { borderWidth: 1 }, notch: { borderWidth: 1 } },
)
