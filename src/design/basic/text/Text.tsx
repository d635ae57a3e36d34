import { Text as Words, type TextStyle, View } from 'react-native'

import { Area } from '@/components/frames/Area'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { Linked } from '@/design/shared/Linked'
import type { LinkOperator } from '@/links/dispatcher'
import { scaled, useWindow } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  content?: string
  /** Lengths are design pixels. */
  style?: Pick<TextStyle, 'color' | 'fontWeight' | 'textAlign' | 'backgroundColor'> & {
    fontSize?: number
    paddingTop?: number
    paddingBottom?: number
    backgroundImage?: string
  }
  /** A link at the end of the line. */
  more?: { enabled: boolean; content: string; operator: LinkOperator }
}

/** A line of text, as a rule the title of what follows. */
export default function Text({ content, style = {}, more }: Props) {
  const look = useLook()
  const { width } = useWindow()
  const { backgroundColor, backgroundImage, paddingTop, paddingBottom, fontSize = 32, ...words } = style
  return (
    <Area style={{ backgroundColor, backgroundImage, paddingTop, paddingBottom }}>
      <View style={look.line}>
        <Words role="heading" style={[look.content, words, { fontSize: scaled(fontSize, width) }]}>
          {content}
        </Words>
        {more?.enabled && (
          <Linked operator={more.operator} label={more.content} style={look.more}>
            <Words style={look.moreText}>{more.content}</Words>
            <Image
              source={getImageUrlByGlobal('icon_right_small%402x.png')}
              contentFit="contain"
              style={look.arrow}
            />
          </Linked>
        )}
      </View>
    </Area>
  )
}

const useLook = createLook({
  line: { flexDirection: 'row', alignItems: 'center', paddingLeft: 32, paddingRight: 32 },
  content: { flex: 1, color: '#333' },
  more: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  moreText: { fontSize: 24, fontWeight: 400, color: '#999' },
  arrow: { width: 16, height: 48, marginLeft: 8 },
})
