import { Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { ProductDetailDivider } from '@/features/goods/ProductDetailDivider'
import { SectionTitle } from '@/features/goods/SectionTitle'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { CombineItem } from '@/store/records/goods'

/** What a set consists of. */
export function CombineItems({ items }: { items?: CombineItem[] | null }) {
  const look = useLook()
  if (!items?.length) return null
  return (
    <View style={look.block}>
      <ProductDetailDivider />
      <View style={look.title}>
        <SectionTitle title="组合内容" />
      </View>
      <ScrollArea horizontal contentContainerStyle={look.row}>
        {drawRows(items, ({ pictureUrl, name, quantity }, index) => (
          <View key={index} style={look.item}>
            <Cover src={pictureUrl} style={look.picture} />
            <View style={look.info}>
              <Text numberOfLines={2} style={look.name}>
                {name}
              </Text>
              <Text style={look.quantity}>×{quantity}</Text>
            </View>
          </View>
        ))}
      </ScrollArea>
    </View>
  )
}

const useLook = createLook({
  block: { paddingBottom: 16 },
  title: { paddingHorizontal: 32 },
  row: { paddingHorizontal: 20, paddingBottom: 16 },
  item: { width: 240, marginHorizontal: 12 },
  picture: {
    width: 240,
    height: 240,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: '#f6f6f6',
  },
  info: { flexDirection: 'row', gap: 16, marginTop: 16, paddingHorizontal: 8 },
  name: { flex: 1, fontSize: 24, lineHeight: 36, color: '#000000' },
  quantity: { fontSize: 24, lineHeight: 36, color: '#666666' },
})
