import { Text, View } from 'react-native'

import { ProductPricingType } from '@/common/enums/product'
import { formatWeightPrice, splitNumberIntoIntegerAndFloat } from '@/common/pure/prices'
import { createLook } from '@/components/look'
import type { ProductCard } from '@/services/goods/productCard'
import { getColorByTheme } from '@/store/theme'

import { getShownPrices } from './getEstimateInfo'

interface Props {
  goods: ProductCard
  /** Also a comparison with the plain sale price is struck through. */
  alwaysStruck?: boolean
}

/** The price with its label, and the higher one that it is compared with. */
export function ResultPrice({ goods, alwaysStruck = false }: Props) {
  const look = useLook()
  const { salesPrice, marketPrice, suffix, hideLine } = getShownPrices(goods.goodsMvo)
  const isWeighed = goods.productType === ProductPricingType.Weight
  const split = isWeighed ? formatWeightPrice : splitNumberIntoIntegerAndFloat
  const [integer, fraction] = split(salesPrice)
  return (
    <View style={look.prices}>
      <Text style={[look.price, { color: getColorByTheme('secondary') }]}>
        ¥<Text style={look.integer}>{integer}</Text>.{fraction}
        <Text style={look.suffix}>{suffix}</Text>
      </Text>
      {salesPrice < marketPrice && (
        <Text style={[look.comparison, (alwaysStruck || !hideLine) && look.struck]}>
          ¥{split(marketPrice).join('.')}
        </Text>
      )}
    </View>
  )
}

const useLook = createLook({
  prices: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  price: { flexShrink: 1, fontSize: 24, fontWeight: 600 },
  integer: { fontSize: 34 },
  suffix: { fontSize: 20, fontWeight: 400 },
  comparison: { fontSize: 20, color: '#999' },
  struck: { textDecorationLine: 'line-through' },
})
