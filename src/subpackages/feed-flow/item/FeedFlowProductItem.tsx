import { memo } from 'react'
import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { openProduct } from '@/features/goods/openProduct'
import { isVideo, listPictures } from '@/features/goods/productPictures'
import { useWindow } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

import type { FeedFlowProductState } from '../feedProduct'
import type { FeedActions } from '../useFeedActions'
import { FeedFlowProductBanner } from './FeedFlowProductBanner'
import { FeedFlowProductBuy } from './FeedFlowProductBuy'
import { FeedFlowProductPrice } from './FeedFlowProductPrice'
import { FeedFlowProductTags } from './FeedFlowProductTags'
import { FeedFlowProductVideo } from './FeedFlowProductVideo'

interface Props {
  product: FeedFlowProductState
  isCurrent: boolean
  height: number
  actions: FeedActions
}

/** One screen of the feed: the video or the pictures of a product, and over their foot its panel. */
export const FeedFlowProductItem = memo(function Item({ product, isCurrent, height, actions }: Props) {
  const look = useLook()
  const { insets } = useWindow()
  const { id, name, good, pictures } = product.detail
  const stills = listPictures(pictures)
  const video = pictures?.find(({ url }) => isVideo(url))?.url
  const open = () => openProduct(id, good.id)

  return (
    <View style={{ height }}>
      <View style={{ height: height - insets.bottom }}>
        {video ? (
          <FeedFlowProductVideo src={video} cover={stills[0]} isCurrent={isCurrent} />
        ) : (
          <FeedFlowProductBanner
            pictures={stills}
            watermark={good.watermarkJson}
            height={height - insets.bottom}
            onPress={open}
          />
        )}
      </View>
      <View style={look.panel}>
        <FeedFlowProductPrice product={product} onClick={open} />
        <Pressable role="link" style={look.title} onPress={open}>
          <Text role="heading" numberOfLines={1} style={look.name}>
            {name}
          </Text>
          <ImagePlus src={getImageUrlByGlobal('arrow_right.png')} style={look.arrow} />
        </Pressable>
        <FeedFlowProductTags goods={good} />
        <FeedFlowProductBuy product={product} actions={actions} />
        <View style={{ height: insets.bottom }} />
      </View>
    </View>
  )
})

const useLook = createLook({
  panel: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingTop: 20,
    paddingBottom: 24,
    paddingHorizontal: 32,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    backgroundColor: '#fff',
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: 32, lineHeight: 48, fontWeight: 500, color: '#222' },
  arrow: { width: 32, height: 32 },
})
