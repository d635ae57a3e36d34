import { useState } from 'react'
import { Text, View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Swiper } from '@/components/swiper/Swiper'
import { getPictureSize } from '@/platform/media/pictures'
import { scaled, useWindow } from '@/platform/window'
import type { NotePicture } from '@/services/content/note'
import { useStore } from '@/store/store'
import { isSimplicityTheme } from '@/store/theme'

import type { NoteGoodsProps } from '../../components/detail/NoteDetailGoods'
import { NoteDetailGoodsCard } from './NoteDetailGoodsCard'
import { boxFor, computePicScaleInfo, firstKnown } from './pictureSizes'
import { ShareButton } from './ShareButton'

interface Props extends NoteGoodsProps {
  pictures: NotePicture[]
  openShareMenu: () => void
}

/** A note's pictures. In the simplicity look they also carry its goods, which have no other place. */
export function PictureNoteDetailSwiper({ pictures, openShareMenu, ...goods }: Props) {
  const look = useLook()
  const isSimplicity = useStore(isSimplicityTheme)
  const { width } = useWindow()
  const [current, setCurrent] = useState(0)
  const urls = pictures.map(({ url }) => url)
  const measured = useLoad(
    () => Promise.all(urls.map((url) => getPictureSize(url).catch(() => undefined))),
    urls,
  ).data

  if (pictures.length === 0 && !isSimplicity) return null
  const box = boxFor(firstKnown(pictures[0], measured?.[0]), isSimplicity ? width : scaled(686, width))
  return (
    <View style={[look.frame, box]}>
      <Swiper current={current} style={box} onChange={({ detail }) => setCurrent(detail.current)}>
        {drawRows(pictures, (picture, index) => {
          const { scaleWidth, scaleHeight } = computePicScaleInfo(
            firstKnown(measured?.[index], picture, box),
            box,
          )
          return (
            <ImagePlus
              key={index}
              src={picture.url}
              alt={`第${index + 1}张图片`}
              style={{ width: scaleWidth, height: scaleHeight }}
            />
          )
        })}
      </Swiper>
      {pictures.length > 1 && (
        <View style={look.page}>
          <Text style={look.pageLabel}>{`${Math.min(current + 1, pictures.length)}/${pictures.length}`}</Text>
        </View>
      )}
      {isSimplicity && goods.noteGoods.length > 0 && <NoteDetailGoodsCard {...goods} />}
      <ShareButton style={look.share} onPress={openShareMenu} />
    </View>
  )
}

const useLook = createLook({
  frame: { alignSelf: 'center', borderRadius: 16, overflow: 'hidden', backgroundColor: '#ffffff' },
  page: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    minWidth: 60,
    minHeight: 30,
    borderRadius: 15,
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
    pointerEvents: 'none',
  },
  pageLabel: { fontSize: 24, lineHeight: 30, color: '#ffffff' },
  share: { top: 80 },
})
