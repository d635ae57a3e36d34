import { Pressable, Text, View } from 'react-native'

import { ProductPricingType } from '@/common/enums/product'
import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'
import { GoodsPromotionType } from '@/features/goods/goodsPromotion'
import { isSpecialRenderMode } from '@/features/goods/priceRules'

import { getFeedEstimate, getFeedPrices } from '../feedPrice'
import type { FeedFlowProductState } from '../feedProduct'

interface Props {
  product: FeedFlowProductState
  onClick: () => void
}

export function FeedFlowProductPrice({ product, onClick }: Props) {
  const look = useLook()
  const { accent, secondary } = useThemeTones()
  const { promotionType, detail } = product
  const { salesPrice, limitQuantity, priceDisplayUnit } = detail.good

  const featured = { style: [look.price, { color: secondary }], yuanStyle: look.integer }
  const estimate = getFeedEstimate(product)
  if (estimate) {
    const isPresalePrice = promotionType === GoodsPromotionType.FullPayment && !estimate.isMemberPrice
    return (
      <View style={look.box}>
        <Price sign={`${estimate.label}￥`} amount={estimate.price} {...featured} />
        <Price sign={isPresalePrice ? '预售价¥' : '售价¥'} amount={salesPrice} style={look.aside} />
      </View>
    )
  }

  const { tag, price, reference, isGroupPrice } = getFeedPrices(product)
  const isWeight = detail.type === ProductPricingType.Weight
  const isReferenceWeighed = isWeight && !isGroupPrice && promotionType !== GoodsPromotionType.Timelimit
  return (
    <Pressable role="link" style={look.box} onPress={onClick}>
      <Price sign={`${tag ?? ''}￥`} amount={price} isWeighed={isWeight} {...featured}>
        {isWeight && `/${priceDisplayUnit || 'kg'}`}
      </Price>
      <Price sign="¥" amount={reference} isWeighed={isReferenceWeighed} style={[look.aside, look.market]} />
      {!isSpecialRenderMode(promotionType) && Number(limitQuantity) > 0 && (
        <Text style={[look.limit, { color: accent, backgroundColor: hexToRgba(accent, 0.1) }]}>
          限购{limitQuantity}件
        </Text>
      )}
    </Pressable>
  )
}

const useLook = createLook({
  box: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 16 },
  price: { fontSize: 26, lineHeight: 64, fontWeight: 500 },
  integer: { fontSize: 48, fontWeight: 700 },
  aside: { fontSize: 24, color: '#999' },
  market: { textDecorationLine: 'line-through' },
  limit: { paddingHorizontal: 10, borderRadius: 6, fontSize: 22, lineHeight: 34 },
})
