import { Text, View } from 'react-native'

import { CouponType } from '@/common/enums/coupon'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { Price } from '@/components/texts/Price'

import { getThemeColor } from '../settings'
import { ClaimPanel } from './ClaimPanel'
import { KindTag } from './KindTag'
import { ListCardFrame } from './ListCardFrame'
import { type CardProps, useCouponCard } from './useCouponCard'

/** A coupon with some of the goods that it is good for. */
export function CouponListViewItemOfImages(props: CardProps) {
  const look = useLook()
  const card = useCouponCard(props)
  const color = getThemeColor(props.settings)
  const { coupon } = props
  const { name, couponType, limitDescription } = coupon.couponRule
  const goods = couponType === CouponType.Parking ? [] : (coupon.availableProducts ?? []).slice(0, 3)
  return (
    <ListCardFrame {...props} card={card} art="product" color={color} ticketStyle={look.ticket}>
      <View style={look.main}>
        <View style={look.heading}>
          <KindTag coupon={coupon} />
          <Text numberOfLines={2} style={look.name}>
            {name}
          </Text>
        </View>
        <View style={look.goods}>
          {drawRows(goods, ({ goodsId, pic, price }) => (
            <View key={goodsId}>
              <View style={look.picture}>
                <BackgroundImage src={pic ?? undefined} />
              </View>
              <Price amount={price} style={look.price} />
            </View>
          ))}
        </View>
        <Text numberOfLines={1} style={look.limit}>
          {limitDescription}
        </Text>
      </View>
      <ClaimPanel coupon={coupon} card={card} color={color} width="30%" />
    </ListCardFrame>
  )
}

const useLook = createLook({
  ticket: { minHeight: 280 },
  main: { flex: 1, paddingVertical: 18, paddingHorizontal: 24, justifyContent: 'space-between', rowGap: 8 },
  heading: { flexDirection: 'row', columnGap: 10 },
  name: { flex: 1, fontSize: 26, lineHeight: 34, fontWeight: '500', color: '#000' },
  goods: { flexDirection: 'row', columnGap: 16 },
  picture: { width: 128, height: 128, overflow: 'hidden', borderRadius: 8, backgroundColor: '#f6f6f6' },
  price: { fontSize: 20, lineHeight: 32, color: '#333', textAlign: 'center' },
  limit: { fontSize: 20, lineHeight: 28, color: '#999' },
})
