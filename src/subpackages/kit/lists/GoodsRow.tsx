/*
 * Draws one piece of goods either as a row with a small square picture or as a card with the
 * picture on top. Both show the same name, line and price and take their text styles from the same
 * look, so a change to those reaches both. The lists choose which of the two to use.
 */
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'

import type { Goods } from './samples'

/**
 * The line is cut to one so that the picture sets the height. With a name of one line the words
 * need 42 + 34 + 42 + 8 = 126, less than the picture's 160.
 */
export function GoodsRow({ goods: { name, line, price, picture } }: { goods: Goods }) {
  const look = useLook()
  return (
    <View style={look.row}>
      <ImagePlus src={picture} style={look.picture} />
      <View style={look.words}>
        <Text style={look.name}>{name}</Text>
        <Text style={look.line} numberOfLines={1}>
          {line}
        </Text>
        <Text style={look.price}>¥{price}</Text>
      </View>
    </View>
  )
}

/** As high as its words need. */
export function GoodsCard({ goods: { name, line, price, picture } }: { goods: Goods }) {
  // `widthFix` lets the picture's height follow its shape, and the line may wrap, so cards in one
  // column can differ in height.
  const look = useLook()
  return (
    <View style={look.card}>
      <ImagePlus src={picture} mode="widthFix" style={look.cover} />
      <View style={look.cardWords}>
        <Text style={look.name}>{name}</Text>
        <Text style={look.line}>{line}</Text>
        <Text style={look.price}>¥{price}</Text>
      </View>
    </View>
  )
}

/**
 * The row carries its own outer margins, so the lists add none. `overflow` on the card is what
 * clips the cover to the rounded corners.
 */
const useLook = createLook({
  row: {
    flexDirection: 'row',
    gap: 24,
    marginHorizontal: 24,
    marginBottom: 16,
    padding: 20,
    borderRadius: 20,
    backgroundColor: '#fff',
  },
  picture: { width: 160, height: 160, borderRadius: 12 },
  words: { flex: 1, justifyContent: 'space-between', paddingVertical: 4 },
  name: { fontSize: 30, lineHeight: 42, fontWeight: 500, color: '#111' },
  line: { fontSize: 24, lineHeight: 34, color: '#888' },
  price: { fontSize: 30, lineHeight: 42, fontWeight: 600, color: '#d4472f' },
  card: { overflow: 'hidden', borderRadius: 20, backgroundColor: '#fff' },
  cover: { width: '100%' },
  cardWords: { gap: 6, padding: 20 },
})
