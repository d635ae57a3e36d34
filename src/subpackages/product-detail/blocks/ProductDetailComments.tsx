import { Pressable, Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { RowArrow } from '@/features/goods/RowArrow'
import { SectionTitle } from '@/features/goods/SectionTitle'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'
import type { ProductReview } from '@/services/goods/review'

import { ProductDetailCommentsItem } from './ProductDetailCommentsItem'

/** The first reviews of a product, as the way to all of them. */
export function ProductDetailComments({
  productId,
  review,
}: {
  productId: Id
  review?: ProductReview[] | null
}) {
  const look = useLook()
  const onSeeAll = () =>
    appRouter.navigateTo({ url: pageUrl('/subpackages/product-comment/pages/list/index', { productId }) })
  return (
    <View style={look.block}>
      <Pressable role="link" style={look.header} onPress={onSeeAll}>
        <SectionTitle title="商品评价">
          <Text style={look.all}>{review?.length === 0 ? '暂无评价' : '查看全部'}</Text>
          <RowArrow />
        </SectionTitle>
      </Pressable>
      {!!review?.length && (
        <View style={look.list}>
          {drawRows(review, (each) => (
            <ProductDetailCommentsItem key={each.id} userReview={each} onSeeAll={onSeeAll} />
          ))}
        </View>
      )}
    </View>
  )
}

const useLook = createLook(
  {
    block: { backgroundColor: '#fff' },
    header: { marginHorizontal: 32, borderBottomWidth: 1, borderColor: '#eee' },
    all: { fontSize: 24, color: '#888' },
    list: { gap: 48, paddingVertical: 32 },
  },
  { block: { backgroundColor: 'transparent' } },
)
