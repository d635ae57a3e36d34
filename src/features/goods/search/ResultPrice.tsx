import { View } from 'react-native'

import { ProductPricingType } from '@/common/enums/product'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'
import type { ProductCard } from '@/services/goods/productCard'

import { LabelledPrice } from '../LabelledPrice'
import { getShownPrices } from './getEstimateInfo'

interface Props {
  goods: ProductCard
  /** Also a comparison with the plain sale price is struck through. */
  alwaysStruck?: boolean
}

/** The price with its label, and the higher one that it is compared with. */
export function ResultPrice({ goods, alwaysStruck = false }: Props) {
  const look = useLook()
  const { secondary } = useThemeTones()
  const { salesPrice, marketPrice, suffix, hideLine } = getShownPrices(goods.goodsMvo)
  const shared = { sign: '¥', isWeighed: goods.productType === ProductPricingType.Weight }
  return (
    <View style={look.prices}>
      <LabelledPrice
        {...shared}
        amount={salesPrice}
        label={suffix}
        style={[look.price, { color: secondary }]}
        yuanStyle={look.integer}
        labelStyle={look.suffix}
      />
      {Number(salesPrice) < marketPrice && (
        <Price
          {...shared}
          amount={marketPrice}
          style={[look.comparison, (alwaysStruck || !hideLine) && look.struck]}
        />
      )}
    </View>
  )
}

const useLook = createLook({
  prices: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  price: { fontSize: 24, fontWeight: 600 },
  integer: { fontSize: 34 },
  suffix: { fontSize: 20, fontWeight: 400 },
  comparison: { fontSize: 20, color: '#999' },
  struck: { textDecorationLine: 'line-through' },
})
