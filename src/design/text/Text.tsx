import { Image } from 'expo-image'
import { Pressable, Text as Words, type TextStyle, View } from 'react-native'

import { getImageUrlByGlobal } from '@/app/store/theme'
import type { LinkOperator } from '@/common/link/dispatcher'
import { navigateToNamed } from '@/common/link/navigateToNamed'
import { BackgroundImage } from '@/components/BackgroundImage'
import { createLook } from '@/components/look'
import { scaled } from '@/platform/window'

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
  const {
    backgroundColor,
    backgroundImage,
    paddingTop = 0,
    paddingBottom = 0,
    fontSize = 32,
    ...words
  } = style
  const line = { backgroundColor, paddingTop: scaled(paddingTop), paddingBottom: scaled(paddingBottom) }
  return (
    <View style={[look.line, line]}>
      <BackgroundImage src={backgroundImage} />
      <Words role="heading" style={[look.content, words, { fontSize: scaled(fontSize) }]}>
        {content}
      </Words>
      {more?.enabled && <More {...more} />}
    </View>
  )
}

function More({ content, operator }: NonNullable<Props['more']>) {
  const look = useLook()
  return (
    <Pressable role="link" style={look.more} onPress={() => navigateToNamed(operator.type, operator.params)}>
      <Words style={look.moreText}>{content}</Words>
      <Image
        source={getImageUrlByGlobal('icon_right_small%402x.png')}
        contentFit="contain"
        style={look.arrow}
      />
    </Pressable>
  )
}

const useLook = createLook({
  line: { flexDirection: 'row', alignItems: 'center', paddingLeft: 32, paddingRight: 32 },
  content: { flex: 1, color: '#333' },
  more: { height: 48, flexDirection: 'row', alignItems: 'center' },
  moreText: { fontSize: 24, fontWeight: 400, color: '#999' },
  arrow: { width: 16, height: 48, marginLeft: 8 },
})
