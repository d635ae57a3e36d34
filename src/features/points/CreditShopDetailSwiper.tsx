import { useState } from 'react'
import { View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Swiper } from '@/components/swiper/Swiper'

/** The square pictures of an offer, over a strip that tells which one shows. */
export function CreditShopDetailSwiper({ pics }: { pics: string[] }) {
  const look = useLook()
  const [current, setCurrent] = useState(0)
  return (
    <View style={look.box}>
      <Swiper
        circular={pics.length > 1}
        current={current}
        style={look.square}
        onChange={({ detail }) => setCurrent(detail.current)}
      >
        {pics.map((pic, index) => (
          <ImagePlus key={index} src={pic} mode="aspectFit" style={look.square} />
        ))}
      </Swiper>
      {pics.length > 1 && (
        <View style={look.strip}>
          {pics.map((_, index) => (
            <View key={index} style={[look.segment, index === current && look.current]} />
          ))}
        </View>
      )}
    </View>
  )
}

const useLook = createLook({
  box: { backgroundColor: '#f6f6f6' },
  square: { width: 750, height: 750 },
  strip: { position: 'absolute', left: 275, right: 275, bottom: 32, flexDirection: 'row' },
  segment: { flex: 1, height: 4, backgroundColor: '#c0bfbf' },
  current: { backgroundColor: '#000000' },
})
