import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { Price } from '@/components/texts/Price'
import { getPriceLabel, ifHigher } from '@/features/goods/priceRules'
import type { GroupBuyingOffer } from '@/services/goods/productDetail'
import type { Goods } from '@/store/records/goods'
import { getImageUrlByGlobal } from '@/store/theme'

import { LimitTag } from './LimitTag'
import { MainPrice, ReferencePrice } from './PriceText'
import { Tag } from './Tag'

const tagPictures: Partial<Record<Tag, { name: string; picture: string }>> = {
  [Tag.Flash]: { name: '秒杀', picture: 'tag秒杀.png' },
  [Tag.RushingBuying]: { name: '抢购', picture: 'tag抢购.png' },
  [Tag.Presell]: { name: '预售', picture: 'tag预售.png' },
  [Tag.GroupBuying]: { name: '拼团', picture: 'tag拼团.png' },
}

interface Props {
  goods: Goods
  tag?: Tag
  offer?: GroupBuyingOffer
}

export function CouponPriceRow({ goods, tag, offer }: Props) {
  const look = useLook()
  return (
    <View style={look.row}>
      {offer ? <GroupPrices offer={offer} /> : <Prices goods={goods} tag={tag} />}
      <LimitTag limit={goods.limitQuantity} />
    </View>
  )
}

function GroupPrices({ offer: { price, groupBuyingPrice } }: { offer: GroupBuyingOffer }) {
  const { secondary } = useThemeTones()
  return (
    <>
      <MainPrice isShort sign="拼团价 ¥" amount={groupBuyingPrice} color={secondary} />
      <ReferencePrice isShort amount={ifHigher(price, groupBuyingPrice)} />
    </>
  )
}

function Prices({ goods, tag }: Props) {
  const look = useLook()
  const { secondary } = useThemeTones()
  const label = getPriceLabel(goods)
  const badge = tag && tagPictures[tag]
  const memberPrice = tag === Tag.Vip ? goods.memberCardLevelDiscount?.memberCardDiscountPrice : undefined
  return (
    <>
      {label && <Text style={[look.label, { color: secondary }]}>{label}</Text>}
      <MainPrice sign="¥" amount={goods.salesPrice} color={secondary} />
      {badge && <Badge {...badge} />}
      {!!memberPrice && (
        <>
          <Price sign="¥" amount={memberPrice} style={look.label} />
          <Badge name="会员价" picture="tag@2x-3.png" />
        </>
      )}
      {tag !== Tag.Vip && <ReferencePrice amount={ifHigher(goods.marketPrice, goods.salesPrice)} />}
    </>
  )
}

function Badge({ name, picture }: { name: string; picture: string }) {
  const look = useLook()
  return (
    <Image
      source={getImageUrlByGlobal(picture)}
      accessibilityLabel={name}
      contentFit="contain"
      style={look.badge}
    />
  )
}

const useLook = createLook({
  row: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 12,
  },
  label: { fontSize: 26, fontWeight: 500, color: '#333' },
  badge: { width: 80, height: 30 },
})
