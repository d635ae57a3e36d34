import { useState } from 'react'
import { View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { ImageAdPagination, ImageAdPaginationStyle } from '@/components/swiper/ImageAdPagination'
import { Swiper } from '@/components/swiper/Swiper'
import { scaled, useWindow } from '@/platform/window'

import { Advert } from './Advert'
import { type ArrangementProps, USUAL_HEIGHT } from './arrangement'
import { CAPTION_PADDING, getBarHeight } from './captions'

/** One advert after the other, all as high as the first. */
export function Carousel({ adverts, width, radius, interval, paginationStyle, onFollow }: ArrangementProps) {
  const [index, setIndex] = useState(0)
  const screen = useWindow().width
  const height = adverts[0]?.height || USUAL_HEIGHT
  const hasBar = paginationStyle === ImageAdPaginationStyle.Bar
  const barHeight = hasBar ? getBarHeight(adverts, () => (width - 2 * CAPTION_PADDING) * 0.8) : 0
  return (
    <View>
      <Swiper
        autoplay
        circular
        interval={interval}
        style={{ width: scaled(width, screen), height: scaled(height + barHeight, screen) }}
        onChange={({ detail }) => setIndex(detail.current)}
      >
        {drawRows(adverts, (advert, place) => (
          <Advert
            key={place}
            advert={advert}
            width={width}
            height={height}
            radius={radius}
            captionWidth={hasBar ? '80%' : undefined}
            onFollow={onFollow}
          />
        ))}
      </Swiper>
      <ImageAdPagination entities={adverts} currentIndex={index} paginationStyle={paginationStyle} />
    </View>
  )
}
