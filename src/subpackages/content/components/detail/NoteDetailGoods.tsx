import { Pressable, Text, View } from 'react-native'

import { NoteTheme } from '@/common/enums/content'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { Price } from '@/components/texts/Price'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { Id } from '@/services/client'
import type { NoteGoods } from '@/services/content/note'

export interface NoteGoodsProps {
  noteGoods: NoteGoods[]
  onNavigateToProductDetail: (goodsId: Id, productId: Id, goods: NoteGoods) => void
}

/** The goods that a note links, in a strip that scrolls sideways. */
export function NoteDetailGoods({
  noteGoods,
  theme,
  onNavigateToProductDetail,
}: NoteGoodsProps & { theme?: NoteTheme }) {
  const look = useLook()
  const { secondary } = useThemeTones()
  return (
    <ScrollArea
      horizontal
      style={[look.strip, theme !== NoteTheme.Dark && look.apart]}
      contentContainerStyle={look.cards}
    >
      {drawRows(noteGoods, (goods) => (
        <Pressable
          key={goods.goodsId}
          role="link"
          style={look.card}
          onPress={() => onNavigateToProductDetail(goods.goodsId, goods.productId, goods)}
        >
          <Cover src={goods.goodsPic} style={look.picture} />
          <View style={look.texts}>
            <Text numberOfLines={1} style={look.name}>
              {goods.goodsName}
            </Text>
            <Price
              sign="¥"
              amount={goods.goodsPrice}
              style={[look.price, { color: secondary }]}
              yuanStyle={look.integer}
            />
          </View>
        </Pressable>
      ))}
    </ScrollArea>
  )
}

const useLook = createLook({
  strip: { height: 132, flexGrow: 0 },
  apart: { marginTop: 48 },
  cards: { paddingHorizontal: 32, gap: 16 },
  card: {
    width: 624,
    height: 132,
    padding: 8,
    borderRadius: 16,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#f6f6f6',
  },
  picture: { width: 116, height: 116, borderRadius: 8, backgroundColor: '#ececec' },
  texts: { width: 452, minHeight: 100, marginLeft: 16, justifyContent: 'space-between' },
  name: { fontSize: 28, color: '#000000' },
  price: { fontSize: 24 },
  integer: { fontSize: 34 },
})
