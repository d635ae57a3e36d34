import type { ReactNode } from 'react'
import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  icon: string
  title: string
  titleLines?: number
  texts?: (string | false | null | undefined)[]
  aside?: ReactNode
  /** Gives the row an arrow. */
  onPress?: () => void
}

/** One thing to know about the order, behind its icon. */
export function InfoRow({ icon, title, titleLines, texts = [], aside, onPress }: Props) {
  const look = useLook()
  const content = (
    <>
      <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />
      <View style={look.words}>
        <Text numberOfLines={titleLines} style={look.title}>
          {title}
        </Text>
        {texts.filter(Boolean).map((text, index) => (
          <Text key={index} numberOfLines={2} style={look.text}>
            {text}
          </Text>
        ))}
      </View>
      {aside}
    </>
  )
  if (!onPress) return <View style={look.row}>{content}</View>
  return (
    <Pressable role="link" style={look.row} onPress={onPress}>
      {content}
      <ImagePlus src={getImageUrlByGlobal('icon_search_arrow_right.png')} style={look.arrow} />
    </Pressable>
  )
}

const useLook = createLook(
  {
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 20,
      paddingHorizontal: 32,
      paddingVertical: 24,
      backgroundColor: '#fff',
    },
    icon: { width: 36, height: 36 },
    words: { flex: 1, gap: 6 },
    title: { fontSize: 28, fontWeight: 500, color: '#000' },
    text: { fontSize: 24, color: '#888' },
    arrow: { width: 32, height: 32 },
  },
  { row: { borderTopWidth: 1, borderTopColor: '#000', backgroundColor: 'transparent' } },
)
