import { View } from 'react-native'

import { getPx } from '@/common/pure/layout'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Swiper } from '@/components/swiper/Swiper'
import { useWindow } from '@/platform/window'
import type { MemberCardLevel } from '@/services/member/memberCardLevel'

interface Props {
  cardLevelList?: MemberCardLevel[]
  /** -1 while there is none to show. */
  currentIndex?: number
  onSwiperChange?: (index: number) => void
}

/** The cards of all levels, with that of the chosen one in the middle. */
export function MemberCardLevelRightsSwiper({ cardLevelList = [], currentIndex = 0, onSwiperChange }: Props) {
  const look = useLook()
  const { width } = useWindow()
  return (
    <View style={look.place}>
      {currentIndex >= 0 && cardLevelList.length > 0 && (
        <Swiper
          current={currentIndex}
          pageWidth={width * 0.84}
          style={{ width, height: getPx(380) }}
          onChange={({ detail }) => onSwiperChange?.(detail.current)}
        >
          {drawRows(cardLevelList, ({ id, cardCoverUrl }, index) => (
            <View key={id} style={look.card}>
              {!!cardCoverUrl && (
                <ImagePlus
                  src={cardCoverUrl}
                  alt={`第 ${index + 1} 级会员卡，共 ${cardLevelList.length} 级`}
                  style={look.cover}
                />
              )}
            </View>
          ))}
        </Swiper>
      )}
    </View>
  )
}

const useLook = createLook({
  place: { minHeight: 500, justifyContent: 'center', backgroundColor: '#f7f5f0' },
  card: { width: '100%', height: '100%' },
  cover: { width: '100%', height: '100%', borderRadius: 24 },
})
