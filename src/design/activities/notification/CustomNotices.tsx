import { View } from 'react-native'

import { Area, type AreaStyle } from '@/components/frames/Area'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Swiper } from '@/components/swiper/Swiper'
import { type DesignedLink, Linked } from '@/design/shared/Linked'

import { type ContentStyle, splitContentStyle } from './contentStyle'
import { Marquee } from './Marquee'

export interface CustomNotice {
  picture?: string | null
  content?: string | null
  operator?: DesignedLink | null
}

interface Props {
  notices: CustomNotice[]
  style?: AreaStyle
  contentStyle?: ContentStyle
}

const LIMIT = 20

export function CustomNotices({ notices, style, contentStyle }: Props) {
  const look = useLook()
  const { box, words } = splitContentStyle(contentStyle)
  if (notices.length === 0) return null

  const items = drawRows(notices, ({ picture, content, operator }, index) => (
    <View key={index} style={look.item}>
      {!!picture && <ImagePlus src={picture} mode="aspectFit" style={look.picture} />}
      <Linked operator={operator} label={content ?? undefined} style={look.textBox}>
        <Marquee text={content ?? ''} limit={LIMIT} style={[look.text, words]} />
      </Linked>
    </View>
  ))
  // Unlike other blocks, the bar has its upper and lower padding in the screen's own units.
  const upAndDown = { paddingTop: style?.paddingTop, paddingBottom: style?.paddingBottom }
  return (
    <Area style={style} customStyles={upAndDown}>
      <View style={[look.textArea, box]}>
        {items.length > 1 ? (
          <Swiper autoplay vertical circular style={look.carousel}>
            {items}
          </Swiper>
        ) : (
          items
        )}
      </View>
    </Area>
  )
}

const useLook = createLook({
  textArea: { height: 72, justifyContent: 'center', paddingLeft: 8, paddingRight: 16, borderRadius: 36 },
  carousel: { height: 72 },
  item: { width: '100%', height: 72, flexDirection: 'row', alignItems: 'center' },
  picture: { width: 56, height: 56 },
  textBox: { width: '90%', flexShrink: 1, height: 44, marginLeft: 8, justifyContent: 'center' },
  text: { fontSize: 26 },
})
