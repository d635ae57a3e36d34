import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { ShelfCoupon } from '@/services/coupons/coupon'
import { transformCouponTag } from '@/services/coupons/couponDisplay'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  coupon: ShelfCoupon
  /** The gradient runs from light to dark. */
  isReversed?: boolean
  /** Gives it a shape of its own, without the tail. */
  cornerStyle?: StyleProp<ViewStyle>
}

const DARK = '#ff7239'
const LIGHT = '#ffaf58'

/** Where a coupon is used, and its kind. */
export function KindTag({ coupon: { couponRule }, isReversed, cornerStyle }: Props) {
  const look = useLook()
  const label = (
    <LinearGradient
      colors={isReversed ? [LIGHT, DARK] : [DARK, LIGHT]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={cornerStyle ?? look.label}
    >
      <Text style={look.text}>
        {transformCouponTag(couponRule.couponType, couponRule.consumeChannel ?? undefined)}
      </Text>
    </LinearGradient>
  )
  if (cornerStyle) return label
  return (
    <View style={look.tag}>
      {label}
      <ImagePlus
        src={getImageUrlByGlobal('icon_tag_right.png')}
        mode="scaleToFill"
        tintColor={isReversed ? DARK : LIGHT}
        style={look.tail}
      />
    </View>
  )
}

const useLook = createLook({
  tag: { flexDirection: 'row', alignSelf: 'flex-start' },
  label: { paddingLeft: 14, paddingRight: 4, borderTopLeftRadius: 16, borderBottomLeftRadius: 16 },
  text: { fontSize: 20, lineHeight: 32, color: '#fff' },
  tail: { width: 16, height: 32 },
})
