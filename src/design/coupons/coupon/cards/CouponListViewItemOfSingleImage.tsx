import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { transformImageUrl } from '@/services/coupons/couponDisplay'

import { getThemeColor } from '../settings'
import { getReceiveLevel } from './cardTexts'
import { ClaimPanel } from './ClaimPanel'
import { KindTag } from './KindTag'
import { ListCardFrame } from './ListCardFrame'
import { type CardProps, useCouponCard } from './useCouponCard'

/** A coupon with its own picture, or that of its kind. */
export function CouponListViewItemOfSingleImage(props: CardProps) {
  const look = useLook()
  const card = useCouponCard(props)
  const color = getThemeColor(props.settings)
  const { coupon } = props
  const { name, couponType, limitDescription } = coupon.couponRule
  return (
    <ListCardFrame {...props} card={card} art="thumbnail" color={color} ticketStyle={look.ticket}>
      <View style={look.picture}>
        <BackgroundImage src={coupon.pictureConfigs?.[0]?.url || transformImageUrl(couponType)} />
      </View>
      <View style={look.main}>
        <KindTag coupon={coupon} isReversed />
        <Text numberOfLines={2} style={look.name}>
          {name}
        </Text>
        {[limitDescription, getReceiveLevel(coupon)].filter(Boolean).map((line) => (
          <Text key={line} numberOfLines={1} style={look.line}>
            {line}
          </Text>
        ))}
      </View>
      <ClaimPanel coupon={coupon} card={card} color={color} width="28%" />
    </ListCardFrame>
  )
}

const useLook = createLook({
  ticket: { minHeight: 220 },
  picture: {
    width: 164,
    height: 164,
    marginLeft: 24,
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: 12,
  },
  main: { flex: 1, padding: 16, justifyContent: 'center', rowGap: 6 },
  name: { fontSize: 28, lineHeight: 38, fontWeight: '500', color: '#000' },
  line: { fontSize: 20, lineHeight: 28, color: '#999' },
})
