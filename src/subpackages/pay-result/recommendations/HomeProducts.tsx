import Big from 'big.js'
import { Pressable, Text, View } from 'react-native'

import { ProductPricingType } from '@/common/enums/product'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { Image } from '@/components/pictures/Image'
import { Price } from '@/components/texts/Price'
import type { RecommendedProduct } from '@/services/goods/product'
import { getImageUrlByGlobal } from '@/store/theme'

interface Taps {
  onClick: (product: RecommendedProduct) => void
  onAddProductToCart: (product: RecommendedProduct) => void
}

type CardProps = Taps & { product: RecommendedProduct }

function HomeGoodsItem({ product, onClick, onAddProductToCart }: CardProps) {
  const look = useLook()
  const { primary } = useThemeTones()
  const { productName, thumbUrl, productType, salesPrice, marketPrice } = product
  const isWeighed = productType === ProductPricingType.Weight
  return (
    <Pressable role="link" accessible={false} style={look.card} onPress={() => onClick(product)}>
      <Cover src={thumbUrl} style={look.picture} />
      <Text numberOfLines={2} style={look.name}>
        {productName}
      </Text>
      <View style={look.footer}>
        <View style={look.prices}>
          <Price
            amount={salesPrice?.value}
            isWeighed={isWeighed}
            sign="¥"
            style={[look.price, { color: primary }]}
            yuanStyle={look.yuan}
          />
          {!!marketPrice?.value && (
            <Price amount={marketPrice.value} isWeighed={isWeighed} sign="" style={look.linePrice} />
          )}
        </View>
        <Pressable
          role="button"
          aria-label={`加入购物车 ${productName ?? ''}`}
          style={look.add}
          onPress={() => onAddProductToCart(product)}
        >
          <Image source={getImageUrlByGlobal('icon_add.png')} style={look.icon} />
        </Pressable>
      </View>
    </Pressable>
  )
}

function HomeGoodsItemSimple({ product, onClick }: CardProps) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <Pressable role="link" style={look.simpleCard} onPress={() => onClick(product)}>
      <Cover src={product.thumbUrl} style={look.picture} />
      <Text numberOfLines={2} style={look.name}>
        {product.productName}
      </Text>
      <Text style={[look.price, look.simplePrice, { color: primary }]}>
        ¥{new Big(product.salesPrice?.value ?? 0).toFixed(2)}
      </Text>
    </Pressable>
  )
}

interface Props extends Taps {
  /** "3": two columns of cards with a cart button. "4": one row of simple cards. */
  mode: '3' | '4'
  entities: RecommendedProduct[]
}

export function HomeProducts({ mode, entities, ...taps }: Props) {
  const look = useLook()
  const Card = mode === '3' ? HomeGoodsItem : HomeGoodsItemSimple
  return (
    <View style={[look.cards, mode === '3' && look.wrapped]}>
      {drawRows(entities, (product) => (
        <Card key={product.id} product={product} {...taps} />
      ))}
    </View>
  )
}

const useLook = createLook({
  cards: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 24 },
  wrapped: { flexWrap: 'wrap' },
  card: { width: 341, marginBottom: 20, borderRadius: 16, overflow: 'hidden', backgroundColor: '#fff' },
  simpleCard: { flex: 1, marginHorizontal: 6, backgroundColor: '#fff' },
  picture: { width: '100%', aspectRatio: 1, backgroundColor: '#f0f0f0' },
  name: { minHeight: 76, margin: 20, marginBottom: 0, fontSize: 26, lineHeight: 38, color: '#111' },
  footer: { flexGrow: 1, flexDirection: 'row', alignItems: 'flex-end', paddingLeft: 20 },
  prices: { flex: 1, paddingBottom: 20 },
  price: { fontSize: 24, fontWeight: '600' },
  simplePrice: { margin: 20 },
  yuan: { fontSize: 34 },
  linePrice: { fontSize: 22, color: '#999', textDecorationLine: 'line-through' },
  add: { padding: 20 },
  icon: { width: 44, height: 44 },
})
