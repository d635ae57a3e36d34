import { useState } from 'react'
import { View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { previewPictures } from '@/components/pictures/PictureViewer'
import { ImageAdPagination, ImageAdPaginationStyle } from '@/components/swiper/ImageAdPagination'
import { Swiper } from '@/components/swiper/Swiper'
import { listPictures } from '@/features/goods/productPictures'
import { RNProductWatermark } from '@/features/goods/RNProductWatermark'
import type { Id } from '@/services/client'
import { getProductBarragesById } from '@/services/goods/productBarrage'

interface Props {
  productId: Id
  pics?: { url?: string | null }[] | null
  /** Lies over the first picture. */
  watermarkJson?: string | null
}

/** The pictures at the top of the page. A tap opens them on the whole screen. */
export function ProductDetailSwiper({ productId, pics, watermarkJson }: Props) {
  const look = useLook()
  const [indicatorIndex, setIndicatorIndex] = useState(0)
  const pictures = listPictures(pics)
  // No ticker shows them in the app.
  useLoad(() => getProductBarragesById({ productId }), [productId])

  return (
    <View style={[look.square, look.ground]}>
      <Swiper
        current={indicatorIndex}
        style={look.square}
        onChange={({ detail }) => setIndicatorIndex(detail.current)}
      >
        {pictures.map((url, index) => (
          <RNProductWatermark
            key={index}
            pictureUrl={url}
            watermarkConfig={index === 0 ? watermarkJson : undefined}
            style={look.square}
            onPress={() => previewPictures(pictures, index)}
          />
        ))}
      </Swiper>
      {pictures.length === 0 && <Cover alt="暂无图片" style={[look.square, look.missing]} />}
      <ImageAdPagination
        entities={pictures}
        currentIndex={indicatorIndex}
        paginationStyle={ImageAdPaginationStyle.Counter}
      />
    </View>
  )
}

const useLook = createLook({
  square: { width: 750, height: 750 },
  missing: { position: 'absolute' },
  ground: { backgroundColor: '#f6f6f6' },
})
