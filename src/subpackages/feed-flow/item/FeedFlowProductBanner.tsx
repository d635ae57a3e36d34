import { useState } from 'react'
import { View } from 'react-native'

import { getNavBarHeight } from '@/common/pure/layout'
import { createLook } from '@/components/look'
import { Swiper } from '@/components/swiper/Swiper'
import { RNProductWatermark } from '@/features/goods/RNProductWatermark'
import { useWindow } from '@/platform/window'

import { Backdrop } from './Backdrop'
import { FeedFlowProductPagination } from './FeedFlowProductPagination'

interface Props {
  pictures: string[]
  /** For the first picture. */
  watermark?: string | null
  height: number
  onPress: () => void
}

const INTERVAL = 2000

export function FeedFlowProductBanner({ pictures, watermark, height, onPress }: Props) {
  const look = useLook()
  const { width } = useWindow()
  const [current, setCurrent] = useState(0)

  return (
    <>
      <Swiper
        autoplay
        circular
        interval={INTERVAL}
        current={current}
        style={{ width, height }}
        onChange={({ detail }) => setCurrent(detail.current)}
      >
        {pictures.map((picture, index) => (
          <View key={index} style={[look.page, { width, height, paddingTop: getNavBarHeight() }]}>
            <Backdrop picture={picture} blurRadius={4} />
            <RNProductWatermark
              pictureUrl={picture}
              watermarkConfig={index === 0 ? watermark : undefined}
              style={look.picture}
              onPress={onPress}
            />
          </View>
        ))}
      </Swiper>
      <FeedFlowProductPagination currentIndex={current} count={pictures.length} duration={INTERVAL} />
    </>
  )
}

const useLook = createLook({
  page: { justifyContent: 'center', paddingBottom: 394, overflow: 'hidden' },
  picture: { width: 750, height: 750 },
})
