import { Text, View } from 'react-native'

import { NormalConditionTypeEnum } from '@/common/enums/creditShop'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { describePointsPrice } from '@/features/points/describePointsPrice'
import { stockTips } from '@/features/points/shelf/creditRules'
import type { CreditProductDetail } from '@/services/points/creditShop'

import { PointsPrice } from '../../PointsPrice'
import { Section } from './Section'

export function OfferInfo({ offer: { creditProduct } }: { offer: CreditProductDetail }) {
  const look = useLook()
  const stockTip = stockTips(creditProduct)
  return (
    <View style={look.info}>
      <View style={look.priceLine}>
        <PointsPrice isLarge point={creditProduct.point} cash={creditProduct.salesPrice} />
        {!!stockTip && <Text style={look.tip}>{stockTip}</Text>}
      </View>
      <Text role="heading" numberOfLines={2} style={look.name}>
        {creditProduct.name}
      </Text>
    </View>
  )
}

/** Whom the offer is reserved for, or what it costs the members of each level. */
export function MemberPrices({ offer }: { offer: CreditProductDetail }) {
  const look = useLook()
  const { secondary } = useThemeTones()
  const isForCrowd = offer.creditProduct.normalConditions?.[0]?.type === NormalConditionTypeEnum.Crowd
  const prices = offer.memberPriceExchangeConditions ?? []
  if (!isForCrowd && !prices.length) return null
  return (
    <Section title="尊享领取">
      {isForCrowd ? (
        <Text style={look.level}>本商品仅限受邀会员兑换</Text>
      ) : (
        drawRows(prices, ({ memberCardLevelInfo: level, point, amount }, index) => (
          <View key={index} style={look.row}>
            <View style={[look.mark, { backgroundColor: secondary }]} />
            {!!level?.url && <ImagePlus src={level.url} mode="aspectFill" style={look.card} />}
            <Text style={look.level}>{level?.name}</Text>
            <Text style={[look.price, { color: secondary }]}>{describePointsPrice(point, amount)}</Text>
          </View>
        ))
      )}
    </Section>
  )
}

const useLook = createLook({
  info: { padding: 32, gap: 12, backgroundColor: '#fff' },
  priceLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
  },
  tip: { fontSize: 24, color: '#999' },
  name: { fontSize: 32, lineHeight: 46, fontWeight: 600, color: '#000' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  mark: { width: 10, height: 10, transform: [{ rotate: '45deg' }] },
  card: { width: 80, height: 50, borderRadius: 8 },
  level: { flexGrow: 1, fontSize: 26, color: '#333' },
  price: { fontSize: 28, fontWeight: 600 },
})
