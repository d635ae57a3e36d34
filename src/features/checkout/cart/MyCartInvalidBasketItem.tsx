import { Text, View } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

import { deleteItem, type PlacedItem } from './cartChanges'
import { ItemRow } from './ItemRow'
import { getSpecificationText } from './itemRules'

/** An item that can no longer be bought, and why. */
export function MyCartInvalidBasketItem({ item, place }: PlacedItem) {
  const look = useLook()
  const { goods } = item
  const remove = useAction(() => deleteItem({ item, place }))
  return (
    <ItemRow item={item} place={place}>
      <View style={look.side}>
        <Text style={look.mark}>失效</Text>
      </View>
      <ImagePlus src={item.thumbUrl || getImageUrlByGlobal('default_product_img.png')} style={look.picture} />
      <View style={look.content}>
        <Text numberOfLines={2} style={look.title}>
          {goods.name}
        </Text>
        <Text numberOfLines={1} style={look.specification}>
          {getSpecificationText(goods)}
        </Text>
        <View style={look.foot}>
          <Text style={look.reason}>{item.invalidMessage || '商品已失效'}</Text>
          <Text role="button" style={look.remove} onPress={() => remove.run()}>
            移除
          </Text>
        </View>
      </View>
    </ItemRow>
  )
}

const useLook = createLook({
  side: { width: 92, alignItems: 'center', justifyContent: 'center', paddingLeft: 8 },
  mark: {
    paddingHorizontal: 8,
    borderRadius: 16,
    overflow: 'hidden',
    fontSize: 20,
    color: '#fff',
    backgroundColor: '#b9b9b9',
  },
  picture: { width: 176, height: 176, borderRadius: 12, opacity: 0.45 },
  content: { flex: 1, marginLeft: 20 },
  title: { fontSize: 28, lineHeight: 40, color: '#999' },
  specification: { fontSize: 22, color: '#b9b9b9' },
  foot: { flexDirection: 'row', alignItems: 'center', marginTop: 'auto' },
  reason: { flex: 1, fontSize: 24, color: '#666' },
  remove: {
    paddingHorizontal: 24,
    paddingVertical: 8,
    borderWidth: 2,
    borderRadius: 28,
    borderColor: '#e3e3e3',
    fontSize: 24,
    color: '#666',
  },
})
