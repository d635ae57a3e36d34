import { Pressable, StyleSheet, Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { CardPicture } from '@/services/campaigns/cardCollection'
import type { Id } from '@/services/client'
import { getImageUrlByGlobal } from '@/store/theme'

import type { Piece } from './collection'

interface Props {
  pieces: Piece[]
  onSend: (picture: CardPicture, cardId: Id) => void
}

export function MyCards({ pieces, onSend }: Props) {
  const look = useLook()
  return (
    <View style={look.block}>
      <View style={look.ribbon}>
        <BackgroundImage src={getImageUrlByGlobal('card-collection/puzzle-title.png')} resizeMode="stretch" />
        <Text role="heading" style={look.title}>
          我的拼图碎片
        </Text>
      </View>
      <ScrollArea horizontal contentContainerStyle={look.cards}>
        {drawRows(pieces, ({ id, pictureId, pictureUrl, ids }, index) => {
          const [cardId] = ids
          const isLacking = cardId === undefined
          return (
            <View key={id} style={look.card}>
              <View style={look.picture}>
                <BackgroundImage src={pictureUrl ?? undefined} />
                {isLacking && <View style={[StyleSheet.absoluteFill, look.mask]} />}
              </View>
              <Pressable
                role="button"
                aria-label={`赠送 第${index + 1}张`}
                disabled={isLacking}
                hitSlop={12}
                style={[look.send, isLacking && look.inert]}
                onPress={() => !isLacking && onSend({ id: pictureId, path: pictureUrl }, cardId)}
              >
                <Text style={look.label}>赠送</Text>
              </Pressable>
              {!isLacking && <Text style={look.badge}>{ids.length}</Text>}
            </View>
          )
        })}
      </ScrollArea>
    </View>
  )
}

const useLook = createLook({
  block: {
    marginTop: 32,
    marginHorizontal: 24,
    paddingVertical: 28,
    borderRadius: 24,
    overflow: 'hidden',
    backgroundColor: '#fff6e6',
  },
  ribbon: { width: 340, height: 58, alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 28, fontWeight: 700, color: '#fff' },
  cards: { paddingTop: 32, paddingHorizontal: 28, columnGap: 24 },
  card: { alignItems: 'center', rowGap: 16 },
  picture: { width: 142, height: 142, borderRadius: 16, overflow: 'hidden', backgroundColor: '#fff' },
  mask: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  send: { paddingHorizontal: 30, borderRadius: 26, borderWidth: 2, borderColor: '#ff7300' },
  inert: { opacity: 0.35 },
  label: { fontSize: 24, lineHeight: 46, color: '#ff7300' },
  badge: {
    position: 'absolute',
    top: -12,
    right: -10,
    minWidth: 36,
    paddingHorizontal: 8,
    borderRadius: 18,
    overflow: 'hidden',
    fontSize: 22,
    lineHeight: 36,
    textAlign: 'center',
    color: '#fff',
    backgroundColor: '#e5493d',
  },
})
