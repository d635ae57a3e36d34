import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { Radio } from '@/components/inputs/Radio'
import { createLook } from '@/components/look'
import type { DeskCoupon } from '@/services/payment/payment'

interface Props {
  coupon: DeskCoupon
  selected: boolean
  onClick: (coupon: DeskCoupon) => void
}

export function ThirdBalanceCoupon({ coupon, selected, onClick }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const { couponName, limitAmount, amount, balance } = coupon
  return (
    <Pressable
      role="checkbox"
      aria-checked={selected}
      style={[look.card, { borderColor: hexToRgba(color, 0.2) }]}
      onPress={() => onClick(coupon)}
    >
      <LinearGradient
        colors={[hexToRgba(color, 0.1), hexToRgba(color, 0)]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={look.panel}
      >
        <Text style={[look.limit, { color }]}>
          <Text style={look.sign}>￥</Text>
          {limitAmount ?? 0}
        </Text>
        <Text style={look.note}>可用金额</Text>
      </LinearGradient>
      <View style={look.texts}>
        <Text numberOfLines={2} style={look.name}>
          {couponName}
        </Text>
        {!!amount && <Text style={[look.note, { color }]}>本单使用 ¥{amount}</Text>}
        {!!balance && <Text style={look.note}>余额 ¥{balance}</Text>}
      </View>
      <Radio checked={selected} />
    </Pressable>
  )
}

const useLook = createLook(
  {
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 176,
      paddingRight: 28,
      borderWidth: 2,
      borderRadius: 16,
      overflow: 'hidden',
      backgroundColor: '#fff',
    },
    panel: {
      alignSelf: 'stretch',
      minWidth: 208,
      paddingHorizontal: 12,
      alignItems: 'center',
      justifyContent: 'center',
    },
    limit: { fontSize: 52, fontWeight: 'bold' },
    sign: { fontSize: 26 },
    texts: { flex: 1, gap: 6, padding: 16 },
    name: { fontSize: 28, fontWeight: '500', color: '#111' },
    note: { fontSize: 24, color: '#888' },
  },
  { card: { backgroundColor: 'rgba(255, 255, 255, 0.6)' } },
)
