import { Text, View } from 'react-native'

import { ProductPricingType } from '@/common/enums/product'
import { formatWeightPrice, splitNumberIntoIntegerAndFloat } from '@/common/pure/prices'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { getShownPrices } from '@/features/goods/search/getEstimateInfo'
import type { ProductCard } from '@/services/goods/productCard'

const shouldShowLinePrice = ({ groupBuyingPrice, marketPrice, salesPrice }: ProductCard['goodsMvo']) =>
  groupBuyingPrice
    ? Number(salesPrice.value) > Number(groupBuyingPrice.value)
    : Number(marketPrice?.value) > Number(salesPrice.value)

/** The price with its label, and below it the one that it is compared with. */
export function RowPrice({ product: { goodsMvo, productType } }: { product: ProductCard }) {
  const look = useLook()
  const { secondary } = useThemeTones()
  const { salesPrice, marketPrice, suffix, hideLine } = getShownPrices(goodsMvo)
  const isWeight = productType === ProductPricingType.Weight

  function split(price: number) {
    const [integer, fraction] = (isWeight ? formatWeightPrice : splitNumberIntoIntegerAndFloat)(price)
    return [integer, fraction === '00' ? '' : `.${fraction}`]
  }

  const [integer, fraction] = split(salesPrice)
  return (
    <View style={look.prices}>
      <Text style={[look.price, { color: secondary }]}>
        ￥<Text style={look.integer}>{integer}</Text>
        {fraction}
        {isWeight && <Text style={look.unit}>/{goodsMvo.priceDisplayUnit || 'kg'}</Text>}
        <Text style={look.suffix}>{suffix}</Text>
      </Text>
      {shouldShowLinePrice(goodsMvo) && (
        <Text style={[look.comparison, !hideLine && look.struck]}>￥{split(marketPrice).join('')}</Text>
      )}
    </View>
  )
}

const useLook = createLook({
  prices: { flexShrink: 1 },
  price: { fontSize: 22, fontWeight: 600 },
  integer: { fontSize: 32 },
  unit: { fontSize: 20, fontWeight: 400, color: '#999' },
  suffix: { fontSize: 22, fontWeight: 400 },
  comparison: { fontSize: 20, color: '#999' },
  struck: { textDecorationLine: 'line-through' },
})
