import { type StyleProp, View, type ViewStyle } from 'react-native'

import { isHtmlEmpty } from '@/common/pure/markup'
import { createLook } from '@/components/look'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { ProductDetailDivider } from '@/features/goods/ProductDetailDivider'
import { SectionTitle } from '@/features/goods/SectionTitle'

interface Props {
  mobileDetails?: string | null
  priceArticleData?: { status?: number | null; content?: string | null } | null
  style?: StyleProp<ViewStyle>
}

/** The end of the page: the product in pictures and words, and what the mall says of its prices. */
export function ProductDetailBottomImages({ mobileDetails, priceArticleData, style }: Props) {
  return (
    <View id="product-detail-bottom-images" style={style}>
      {!isHtmlEmpty(mobileDetails) && <Article title="图文详情" content={mobileDetails} />}
      {priceArticleData?.status === 1 && (
        <>
          <ProductDetailDivider type="light" />
          <Article title="价格说明" content={priceArticleData.content} />
        </>
      )}
    </View>
  )
}

function Article({ title, content }: { title: string; content?: string | null }) {
  const look = useLook()
  return (
    <View style={look.article}>
      <SectionTitle title={title} />
      <RichTextPlus nodes={content} space="nbsp" />
    </View>
  )
}

const useLook = createLook({
  article: { paddingHorizontal: 32, paddingBottom: 32 },
})
