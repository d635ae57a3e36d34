import { Text, View } from 'react-native'

import { ProductPricingType } from '@/common/enums/product'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'
import { LabelledPrice } from '@/features/goods/LabelledPrice'
import { getShownPrices } from '@/features/goods/search/getEstimateInfo'
import type { ProductCard } from '@/services/goods/productCard'

const shouldShowLinePrice = ({ groupBuyingPrice, marketPrice, salesPrice }: ProductCard['goodsMvo']) =>
  groupBuyingPrice
    ? Number(salesPrice?.value) > Number(groupBuyingPrice.value)
    : Number(marketPrice?.value) > Number(salesPrice?.value)

/** The price with its label, and below it the one that it is compared with. */
export function RowPrice({ product: { goodsMvo, productType } }: { product: ProductCard }) {
  const look = useLook()
  const { secondary } = useThemeTones()
  const { salesPrice, marketPrice, suffix, hideLine } = getShownPrices(goodsMvo)
  const isWeighed = productType === ProductPricingType.Weight
  return (
    <View style={look.prices}>
      <LabelledPrice
        isShort
        isWeighed={isWeighed}
        amount={salesPrice}
        label={suffix}
        style={[look.price, { color: secondary }]}
        yuanStyle={look.integer}
        labelStyle={look.suffix}
      >
        {isWeighed && <Text style={look.unit}>/{goodsMvo.priceDisplayUnit || 'kg'}</Text>}
      </LabelledPrice>
      {shouldShowLinePrice(goodsMvo) && (
        <Price
          isShort
          isWeighed={isWeighed}
          amount={marketPrice}
          style={[look.comparison, !hideLine && look.struck]}
        />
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
