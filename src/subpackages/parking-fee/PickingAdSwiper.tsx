import { useState } from 'react'
import { View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Swiper } from '@/components/swiper/Swiper'
import type { CarparkAdvert } from '@/services/parking/carpark'

import { goTarget } from './goTarget'

/** The carpark's adverts. Without any it takes no room. */
export function PickingAdSwiper({ carousels }: { carousels?: CarparkAdvert[] | null }) {
  const look = useLook()
  const [indicatorIndex, setIndicatorIndex] = useState(0)
  if (!carousels?.length) return null
  return (
    <View>
      <Swiper
        autoplay
        circular
        style={look.advert}
        onChange={({ detail }) => setIndicatorIndex(detail.current)}
      >
        {drawRows(carousels, ({ bannerImageUrl, config }, index) => (
          <ImagePlus
            key={index}
            src={bannerImageUrl ?? ''}
            alt={`停车广告 ${index + 1}`}
            resizeMode="cover"
            style={look.advert}
            onClick={() => goTarget(config)}
          />
        ))}
      </Swiper>
      {carousels.length > 1 && (
        <View style={look.bars}>
          {carousels.map((_, index) => (
            <View key={index} style={[look.bar, index === indicatorIndex && look.currentBar]} />
          ))}
        </View>
      )}
    </View>
  )
}

const useLook = createLook({
  advert: { width: 750, height: 300 },
  bars: {
    position: 'absolute',
    top: 252,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 8,
    pointerEvents: 'none',
  },
  bar: { width: 20, height: 4, backgroundColor: 'rgba(255, 255, 255, 0.3)' },
  currentBar: { backgroundColor: '#fff' },
})
