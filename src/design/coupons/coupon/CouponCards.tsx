import { View } from 'react-native'

import { useAskWhenDue } from '@/components/hooks/useAskWhenDue'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { ShelfCoupon } from '@/services/coupons/coupon'
import { getOpening } from '@/services/coupons/couponDisplay'

import { CouponGridCard } from './cards/CouponGridCard'
import { CouponListViewItemOfImages } from './cards/CouponListViewItemOfImages'
import { CouponListViewItemOfNoImage } from './cards/CouponListViewItemOfNoImage'
import { CouponListViewItemOfSingleImage } from './cards/CouponListViewItemOfSingleImage'
import type { CardProps } from './cards/useCouponCard'
import { CardStyle, Layout } from './settings'

const listCards = {
  [CardStyle.First]: CouponListViewItemOfImages,
  [CardStyle.Second]: CouponListViewItemOfSingleImage,
  [CardStyle.Third]: CouponListViewItemOfNoImage,
}

const getClosing = ({ memberReceive, receiveRule }: ShelfCoupon) =>
  memberReceive?.bindable && receiveRule?.receiveEndTime

export function CouponCards({ coupons, ...shared }: Omit<CardProps, 'coupon'> & { coupons: ShelfCoupon[] }) {
  const look = useLook()
  const { layout, cardStyle } = shared.settings
  const { activity, refresh } = shared.actions
  // An activity asks for all that it shows.
  useAskWhenDue(activity ? [] : coupons.map((coupon) => getOpening(coupon) ?? getClosing(coupon)), refresh)
  // An activity's coupons come without their goods.
  const style = activity && cardStyle === CardStyle.First ? CardStyle.Second : cardStyle
  const Card = layout === Layout.ListView ? listCards[style!] : CouponGridCard
  const cards =
    Card && drawRows(coupons, (coupon) => <Card key={coupon.couponRule.id} coupon={coupon} {...shared} />)

  if (layout === Layout.ListView) return <View style={look.list}>{cards}</View>
  if (layout === Layout.GridView) return <View style={look.grid}>{cards}</View>
  if (layout !== Layout.Horizontal) return null
  return (
    <ScrollArea horizontal contentContainerStyle={look.strip}>
      {cards}
    </ScrollArea>
  )
}

const useLook = createLook({
  list: { rowGap: 20 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 18 },
  strip: { paddingLeft: 5, paddingRight: 20, columnGap: 16 },
})
