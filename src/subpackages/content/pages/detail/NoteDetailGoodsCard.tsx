import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Price } from '@/components/texts/Price'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { getImageUrlByGlobal } from '@/store/theme'

import type { NoteGoodsProps } from '../../components/detail/NoteDetailGoods'

/** A note's goods over its pictures: the first with their number, until the member unfolds them. */
export function NoteDetailGoodsCard({ noteGoods, onNavigateToProductDetail }: NoteGoodsProps) {
  const look = useLook()
  const [isUnfolded, setUnfolded] = useState(false)
  const hasMore = noteGoods.length > 1
  return (
    <View style={look.place}>
      <ScrollArea horizontal style={look.row} contentContainerStyle={look.cards}>
        {drawRows(isUnfolded ? noteGoods : noteGoods.slice(0, 1), (goods) => (
          <Pressable
            key={goods.goodsId}
            role="link"
            style={look.card}
            onPress={() => onNavigateToProductDetail(goods.goodsId, goods.productId, goods)}
          >
            <Cover src={goods.goodsPic} alt={goods.goodsName ?? undefined} style={look.picture} />
            <Price sign="¥" amount={goods.goodsPrice} style={look.price} />
          </Pressable>
        ))}
        {hasMore && (
          <Pressable
            role="button"
            aria-label={isUnfolded ? '收起商品' : '展开商品'}
            style={look.unfold}
            onPress={() => setUnfolded(!isUnfolded)}
          >
            <ImagePlus
              src={getImageUrlByGlobal('content/note-goods-unfold.png')}
              style={[look.arrow, isUnfolded && look.turned]}
            />
          </Pressable>
        )}
      </ScrollArea>
      {hasMore && !isUnfolded && <Text style={look.badge}>{noteGoods.length}</Text>}
    </View>
  )
}

const useLook = createLook({
  place: { position: 'absolute', left: 32, bottom: 56, maxWidth: 686 },
  row: { height: 186 },
  cards: { paddingTop: 10, gap: 16 },
  card: {
    width: 144,
    height: 176,
    paddingTop: 12,
    borderRadius: 16,
    alignItems: 'center',
    backgroundColor: '#ffffff',
  },
  picture: { width: 120, height: 120, borderRadius: 8 },
  price: { marginTop: 6, fontSize: 22, fontWeight: 500, color: '#000000' },
  unfold: { width: 52, height: 176, justifyContent: 'center' },
  arrow: { width: 52, height: 52 },
  turned: { transform: [{ rotate: '180deg' }] },
  badge: {
    position: 'absolute',
    top: 0,
    left: 122,
    minWidth: 28,
    paddingHorizontal: 6,
    borderWidth: 2,
    borderColor: '#ffffff',
    borderRadius: 15,
    borderBottomLeftRadius: 5,
    overflow: 'hidden',
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
    color: '#ffffff',
    backgroundColor: '#ff543c',
  },
})
