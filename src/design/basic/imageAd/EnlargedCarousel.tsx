import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { Dots } from '@/components/swiper/Dots'
import { Swiper } from '@/components/swiper/Swiper'
import { scaled, useWindow } from '@/platform/window'

import { Advert } from './Advert'
import { type ArrangementProps, USUAL_HEIGHT } from './arrangement'

const SHARE_OF_SCREEN = 0.84
const RADIUS = 32

/** A wide advert in the middle, with a bit of the one before and of the one after. */
export function EnlargedCarousel({ adverts, radius, interval, playsByItself, onFollow }: ArrangementProps) {
  const [index, setIndex] = useState(0)
  const { width } = useWindow()
  // Of two adverts, the other one is the neighbour on both sides.
  const slides = adverts.length === 2 ? [...adverts, ...adverts] : adverts
  const heights = slides.map(({ height }) => (height || USUAL_HEIGHT) * SHARE_OF_SCREEN)
  return (
    <View>
      <Swiper
        autoplay={playsByItself}
        circular
        interval={interval}
        pageWidth={width * SHARE_OF_SCREEN}
        style={{ width, height: scaled(Math.max(...heights), width) }}
        onChange={({ detail }) => setIndex(detail.current)}
      >
        {drawRows(slides, (advert, place) => (
          <Advert
            key={place}
            advert={advert}
            width={750 * SHARE_OF_SCREEN}
            height={heights[place]}
            radius={radius && RADIUS}
            onFollow={onFollow}
          />
        ))}
      </Swiper>
      <Dots
        count={adverts.length}
        current={index % adverts.length}
        style={styles.dots}
        dot={styles.dot}
        currentDot={styles.currentDot}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  dots: { height: 28, paddingTop: 12, alignItems: 'center' },
  dot: {
    width: 8,
    height: 8,
    marginHorizontal: 4,
    borderRadius: 5,
    backgroundColor: '#d9d9d9',
    opacity: 0.4,
  },
  currentDot: { width: 10, height: 10, marginHorizontal: 3, backgroundColor: '#0059a7', opacity: 1 },
})
