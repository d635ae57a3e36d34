import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { MessageInfo } from '@/services/messages/message'
import { getImageUrlByGlobal } from '@/store/theme'

interface OfMessage {
  message: MessageInfo
}

interface Props extends OfMessage {
  /** What the other member has done. */
  deed: string
  right: ReactNode
  children?: ReactNode
}

/** Who has done what: the row that comments, likes and new followers share. */
export function InteractionRow({ message, deed, right, children }: Props) {
  const look = useLook()
  return (
    <View style={look.row}>
      <MessageAvatar message={message} />
      <View style={look.body}>
        <View style={look.head}>
          <View style={look.texts}>
            <Text numberOfLines={1} style={look.name}>
              {message.content?.operatorName}
            </Text>
            <Text style={look.deed}>{deed}</Text>
          </View>
          {right}
        </View>
        {children}
      </View>
    </View>
  )
}

function MessageAvatar({ message }: OfMessage) {
  const look = useLook()
  const src = message.content?.operatorAvatar || getImageUrlByGlobal('default-avatar.png')
  return <ImagePlus src={src} style={look.avatar} />
}

export function MessageNoteCover({ message }: OfMessage) {
  const look = useLook()
  const src = message.content?.noteCover
  return src ? <ImagePlus src={src} style={look.cover} /> : <View style={look.cover} />
}

const useLook = createLook({
  row: {
    flexDirection: 'row',
    gap: 24,
    marginHorizontal: 32,
    paddingVertical: 32,
    borderBottomWidth: 2,
    borderColor: '#e3e3e3',
  },
  body: { flex: 1, gap: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 24, minHeight: 84 },
  texts: { flex: 1, gap: 8 },
  name: { fontSize: 28, color: '#000' },
  deed: { fontSize: 24, color: '#999999' },
  avatar: { width: 84, height: 84, borderRadius: 42, borderWidth: 2, borderColor: '#000' },
  cover: { width: 88, height: 88, borderRadius: 8, backgroundColor: '#f6f6f6' },
})
