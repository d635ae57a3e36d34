import { Animated, Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { Price } from '@/components/texts/Price'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  /** From 0, lowered out of view, to 1. */
  progress: Animated.Value
  payableAmount?: number | null
  totalDiscount: number
  onClose: () => void
}

/** What rises above the footer to tell the discount, and the free room over it. */
export function DiscountPanel({ progress, payableAmount, totalDiscount, onClose }: Props) {
  const look = useLook()
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [300, 0] })
  const rows = { 商品总额: payableAmount, 优惠金额: totalDiscount }
  return (
    <>
      <Pressable accessible={false} tabIndex={-1} style={look.above} onPress={onClose} />
      <Animated.View style={[look.panel, { transform: [{ translateY }] }]}>
        <Text role="heading" numberOfLines={1} style={look.title}>
          优惠明细
        </Text>
        <Pressable role="button" aria-label="关闭" style={look.close} onPress={onClose}>
          <Image source={getImageUrlByGlobal('btn_close_popup.png')} style={look.cross} />
        </Pressable>
        {Object.entries(rows).map(([name, amount]) => (
          <View key={name} style={look.row}>
            <Text style={look.text}>{name}</Text>
            <Price amount={amount} style={[look.text, look.amount]} />
          </View>
        ))}
      </Animated.View>
    </>
  )
}

const useLook = createLook({
  above: { flex: 1 },
  panel: { paddingBottom: 48, borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: '#fff' },
  title: { paddingVertical: 32, fontSize: 32, fontWeight: 600, textAlign: 'center', color: '#000' },
  close: { position: 'absolute', right: 0, padding: 32 },
  cross: { width: 40, height: 40 },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 32, paddingVertical: 20 },
  text: { fontSize: 28, color: '#222' },
  amount: { fontWeight: 600 },
})
