import { Pressable, Text, View } from 'react-native'

import { ProductPricingType } from '@/common/enums/product'
import { hexToRgba } from '@/common/pure/colors'
import { formatPrice, formatWeightPrice, splitNumberIntoIntegerAndFloat } from '@/common/pure/prices'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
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
  const { accent } = useThemeTones()
  const { promotionType, detail } = product
  const { salesPrice, limitQuantity, priceDisplayUnit } = detail.good

  const estimate = getFeedEstimate(product)
  if (estimate) {
    const isPresalePrice = promotionType === GoodsPromotionType.FullPayment && !estimate.isMemberPrice
    return (
      <View style={look.box}>
        <Featured label={estimate.label} parts={splitNumberIntoIntegerAndFloat(estimate.price)} />
        <Text style={look.aside}>
          {isPresalePrice ? '预售价' : '售价'}¥{formatPrice(salesPrice ?? 0)}
        </Text>
      </View>
    )
  }

  const { tag, price, reference, isGroupPrice } = getFeedPrices(product)
  const isWeight = detail.type === ProductPricingType.Weight
  const split = isWeight ? formatWeightPrice : splitNumberIntoIntegerAndFloat
  const splitReference =
    isGroupPrice || promotionType === GoodsPromotionType.Timelimit ? splitNumberIntoIntegerAndFloat : split
  return (
    <Pressable role="link" style={look.box} onPress={onClick}>
      <Featured label={tag} parts={split(price)} unit={isWeight ? `/${priceDisplayUnit || 'kg'}` : ''} />
      {reference !== undefined && (
        <Text style={[look.aside, look.market]}>¥{splitReference(reference).join('.')}</Text>
      )}
      {!isSpecialRenderMode(promotionType) && Number(limitQuantity) > 0 && (
        <Text style={[look.limit, { color: accent, backgroundColor: hexToRgba(accent, 0.1) }]}>
          限购{limitQuantity}件
        </Text>
      )}
    </Pressable>
  )
}

function Featured({ label, parts, unit }: { label?: string; parts: [string, string]; unit?: string }) {
  const look = useLook()
  const { secondary } = useThemeTones()
  return (
    <Text style={[look.price, { color: secondary }]}>
      {label}￥<Text style={look.integer}>{parts[0]}</Text>.{parts[1]}
      {unit}
    </Text>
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
