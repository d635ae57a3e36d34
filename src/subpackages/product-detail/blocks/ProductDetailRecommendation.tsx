import { Pressable, ScrollView, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { CombineLabel } from '@/features/goods/CombineLabel'
import { ProductDetailDivider } from '@/features/goods/ProductDetailDivider'
import { SectionTitle } from '@/features/goods/SectionTitle'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { RecommendedProduct } from '@/services/goods/product'

export function ProductDetailRecommendation({ recommend }: { recommend?: RecommendedProduct[] | null }) {
  const look = useLook()
  return (
    <View id="product-detail-recommend" style={look.block}>
      <View style={look.header}>
        <SectionTitle title="为您推荐">
          {!recommend?.length && <Text style={look.none}>暂无推荐</Text>}
        </SectionTitle>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={look.cards}>
        {drawRows(recommend, (item) => (
          <RecommendedCard key={item.id} item={item} />
        ))}
      </ScrollView>
      <ProductDetailDivider />
    </View>
  )
}

function RecommendedCard({ item }: { item: RecommendedProduct }) {
  const look = useLook()
  const { secondary } = useThemeTones()
  const url = pageUrl('/subpackages/product-detail/index', { productId: item.productId, goodsId: item.id })
  return (
    <Pressable role="link" style={look.card} onPress={() => appRouter.navigateTo({ url })}>
      <Cover src={item.thumbUrl} style={look.picture} />
      <Text numberOfLines={2} style={look.name}>
        <CombineLabel productType={item.productType} />
        {item.productName}
      </Text>
      {item.matchPrice != null && (
        <Text numberOfLines={1} style={[look.price, { color: secondary }]}>
          ¥{item.matchPrice}
        </Text>
      )}
    </Pressable>
  )
}

const useLook = createLook(
  {
    block: { backgroundColor: '#fff' },
    header: { paddingHorizontal: 32 },
    none: { fontSize: 24, color: '#767676' },
    cards: { gap: 16, paddingHorizontal: 32, paddingBottom: 20 },
    card: { width: 218, minHeight: 370 },
    picture: { width: 218, height: 218, backgroundColor: '#f6f6f6' },
    name: { minHeight: 68, marginTop: 24, fontSize: 24, lineHeight: 34, color: '#222' },
    price: { marginTop: 6, fontSize: 28, fontWeight: 600 },
  },
  {
    block: { backgroundColor: 'transparent' },
    card: { overflow: 'hidden', borderWidth: 1, borderColor: '#e3e3e3', borderRadius: 16 },
    name: { marginHorizontal: 24 },
    price: { marginHorizontal: 24 },
  },
)
