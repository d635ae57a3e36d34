import { Text, View } from 'react-native'

import { ActivityTagCode, GoodsListPriceType } from '@/common/enums/product'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import type { ProductCard } from '@/services/goods/productCard'

import { isTimeLimit } from './quantityRules'

type Offer = ProductCard['goodsMvo']

function getTags(offer: Offer) {
  const tags = (offer.activityTags ?? []).filter(
    ({ code, description }) => description && code !== ActivityTagCode.Bargain,
  )
  if (offer.salesPrice.priceType === GoodsListPriceType.Promotion)
    tags.push({ code: 'promotion', description: '促销' })
  if (isTimeLimit(offer)) tags.push({ code: 'timeLimit', description: '秒杀' })
  return tags
}

/** The member's discount, and the activities that goods take part in. */
export function RowTags({ offer }: { offer: Offer }) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const color = isSimple ? primary : '#ff3b30'
  const tags = getTags(offer)
  const discount = offer.memberCardLevelDiscount
  if (tags.length === 0 && !discount) return null
  return (
    <View style={look.tags}>
      {!!discount && <MemberTag {...discount} />}
      {tags.map(({ code, description }, index) => (
        <Text
          key={index}
          numberOfLines={1}
          style={[
            look.word,
            look.tag,
            { color, borderColor: color },
            code === 'timeLimit' && { color: '#fff', backgroundColor: color },
          ]}
        >
          {description}
        </Text>
      ))}
    </View>
  )
}

function MemberTag(level: NonNullable<Offer['memberCardLevelDiscount']>) {
  const look = useLook()
  const discountColors = {
    color: level.memberDiscountWordColor,
    backgroundColor: level.memberDiscountBackgroundColor,
  }
  return (
    <View style={[look.memberTag, { backgroundColor: level.cardNameBackgroundColor }]}>
      <Text style={[look.word, { color: level.cardNameWordColor }]}>{level.memberCardLevelName}</Text>
      <Text style={[look.word, discountColors]}>{level.discount}折</Text>
    </View>
  )
}

const useLook = createLook({
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  word: { paddingHorizontal: 8, fontSize: 20, lineHeight: 30 },
  tag: { maxWidth: '100%', borderWidth: 1, borderRadius: 6, overflow: 'hidden' },
  memberTag: { flexDirection: 'row', borderRadius: 6, overflow: 'hidden' },
})
