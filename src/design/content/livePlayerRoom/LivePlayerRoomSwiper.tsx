import { useState } from 'react'
import { View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Dots } from '@/components/swiper/Dots'
import { Swiper } from '@/components/swiper/Swiper'
import { scaled, useWindow } from '@/platform/window'

import type { RoomsProps } from './LivePlayerRoom'
import { LivePlayerRoomItem } from './LivePlayerRoomItem'

const HEIGHT = 310
/** How much of the next room shows. */
const NEXT = 40

/** One room after the other, with a bit of the next one at the right edge. */
export function LivePlayerRoomSwiper({ entities, width, showProducts }: RoomsProps) {
  const look = useLook()
  const screen = useWindow().width
  const [currentIndex, setCurrentIndex] = useState(0)
  const height = scaled(HEIGHT, screen)
  const hasNext = entities.length > 1
  return (
    <>
      <View style={[look.window, { width: scaled(width, screen), height }]}>
        {/* A swiper has its page in the middle: a wider one that begins farther left has it at the left edge. */}
        <Swiper
          pageWidth={scaled(hasNext ? width - NEXT : width, screen)}
          style={{
            width: scaled(hasNext ? width + NEXT : width, screen),
            height,
            marginLeft: hasNext ? -scaled(NEXT, screen) : 0,
          }}
          onChange={({ detail }) => setCurrentIndex(detail.current)}
        >
          {drawRows(entities, (entity) => (
            <View key={entity.roomid} style={look.room}>
              <LivePlayerRoomItem entity={entity} showProducts={showProducts} coverWidth={height} />
            </View>
          ))}
        </Swiper>
      </View>
      <Dots
        count={entities.length}
        current={currentIndex}
        style={look.dots}
        dot={look.dot}
        currentDot={look.currentDot}
      />
    </>
  )
}

const useLook = createLook({
  window: { overflow: 'hidden' },
  room: { width: '100%', paddingLeft: 12, paddingRight: 12 },
  dots: { gap: 10, paddingVertical: 20 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: '#AFAFAF' },
  currentDot: { width: 50, backgroundColor: '#007046' },
})
