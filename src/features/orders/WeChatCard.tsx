import { Pressable, type PressableProps, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props extends Pick<PressableProps, 'onPress' | 'onLongPress'> {
  title?: string | null
  line: string
  /** What to do with the code. */
  hint: string
  codePicture?: string | null
}

/** Somebody whom a member can add in WeChat, by the code at the right. */
export function WeChatCard({ title, line, hint, codePicture, ...presses }: Props) {
  const look = useLook()
  return (
    <View style={look.row}>
      <View style={look.words}>
        <Text style={look.title}>{title}</Text>
        <Text style={look.line}>{line}</Text>
        <View style={look.pill}>
          <Text style={look.hint}>{hint}</Text>
          <ImagePlus src={getImageUrlByGlobal('icon_hand.png')} style={look.hand} />
        </View>
      </View>
      <Pressable role="button" aria-label="微信二维码" style={look.code} {...presses}>
        {!!codePicture && <ImagePlus src={codePicture} mode="aspectFit" style={look.code} />}
      </Pressable>
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  words: { flex: 1, alignItems: 'flex-start', gap: 8 },
  title: { fontSize: 32, fontWeight: 600, color: '#000' },
  line: { fontSize: 24, color: '#999' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    paddingHorizontal: 20,
    paddingVertical: 8,
    borderRadius: 28,
    backgroundColor: '#333',
  },
  hint: { flexShrink: 1, fontSize: 22, color: '#fff' },
  hand: { width: 26, height: 26 },
  code: { width: 190, height: 190 },
})
