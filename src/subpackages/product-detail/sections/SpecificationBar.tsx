import { Image } from 'expo-image'
import { Pressable, Text, View } from 'react-native'

import { InventoryShowType } from '@/common/enums/product'
import { formatKiloGram } from '@/common/pure/prices'
import { sortSpecificationsByAttributeId } from '@/common/pure/specifications'
import { createLook } from '@/components/look'
import type { Goods } from '@/store/records/goods'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  goods: Goods
  isWeight: boolean
  onPress: () => void
}

/** Tells which specification the page shows, and leads to the others. */
export function SpecificationBar({ goods, isWeight, onPress }: Props) {
  const look = useLook()
  const options = [...(goods.specifications ?? [])].sort(sortSpecificationsByAttributeId)
  if (!options.length) return null
  const left = isWeight ? formatKiloGram(goods.stock ?? 0) : `${goods.stock ?? 0}件`
  const stock = goods.inventoryShowType === InventoryShowType.Stock ? `库存${left}` : goods.stockTip
  return (
    <Pressable role="button" style={look.bar} onPress={onPress}>
      <Text style={look.label}>规格</Text>
      <View style={look.words}>
        <Text style={look.specification}>{options.map(({ value }) => value).join('；')}</Text>
        {!!stock && <Text style={look.stock}>{stock}</Text>}
      </View>
      <Image source={getImageUrlByGlobal('icon_search_arrow_right.png')} style={look.arrow} />
    </Pressable>
  )
}

const useLook = createLook({
  bar: { flexDirection: 'row', gap: 24, paddingVertical: 32, paddingHorizontal: 34 },
  label: { fontSize: 26, fontWeight: 500, color: '#999' },
  words: { flex: 1, gap: 8 },
  specification: { fontSize: 26, color: '#000' },
  stock: { fontSize: 22, color: '#666' },
  arrow: { width: 32, height: 32 },
})
