import { Pressable, StyleSheet, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { CombineLabel } from '@/features/goods/CombineLabel'
import { GoodsTags } from '@/features/goods/GoodsTags'
import { openProduct } from '@/features/goods/openProduct'
import { RNProductWatermark } from '@/features/goods/RNProductWatermark'
import { getShownTags, isFlashSaleOffer } from '@/features/goods/search/getEstimateInfo'

import { CartControl, type CartControlProps } from './CartControl'
import { RowPrice } from './RowPrice'

interface Props extends CartControlProps {
  beforeGoToDetail: () => void
}

export function CategoryProductListItem({ beforeGoToDetail, ...control }: Props) {
  const look = useLook()
  const { product } = control
  const { id: goodsId, allSellOut } = product.goodsMvo

  function open() {
    beforeGoToDetail()
    openProduct(product.id, goodsId)
  }

  return (
    <Pressable accessible={false} role="link" style={look.row} onPress={open}>
      <View style={look.picture}>
        <RNProductWatermark
          pictureUrl={product.pic}
          watermarkConfig={product.watermarkJson}
          style={StyleSheet.absoluteFill}
        />
        {!!allSellOut && (
          <View style={look.soldOut}>
            <Text style={look.soldOutWord}>售罄</Text>
          </View>
        )}
      </View>
      <View style={look.details}>
        <Text numberOfLines={2} style={[look.name, !!allSellOut && look.soldOutName]}>
          <CombineLabel productType={product.productType} fontSize={26} />
          {product.name}
        </Text>
        <GoodsTags
          tags={getShownTags(product.goodsMvo, isFlashSaleOffer(product.goodsMvo))}
          cardDiscount={product.goodsMvo.memberCardLevelDiscount}
        />
        <View style={look.offer}>
          <RowPrice product={product} />
          {/* Rows are recycled: a quantity that is being typed must not pass to other goods. */}
          {!allSellOut && <CartControl key={goodsId} {...control} />}
        </View>
      </View>
      <View style={look.divider} />
    </Pressable>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const

const useLook = createLook({
  row: { flexDirection: 'row', gap: 20, padding: 24 },
  picture: {
    ...centred,
    width: 160,
    height: 160,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: '#f6f6f6',
  },
  soldOut: { ...centred, width: 104, height: 104, borderRadius: 52, backgroundColor: 'rgba(0, 0, 0, 0.55)' },
  soldOutWord: { fontSize: 26, color: '#fff' },
  details: { flex: 1, gap: 8 },
  name: { fontSize: 28, lineHeight: 38, color: '#262626' },
  soldOutName: { color: '#999' },
  offer: { marginTop: 'auto', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  divider: { position: 'absolute', left: 204, right: 24, bottom: 0, height: 1, backgroundColor: '#eee' },
})
