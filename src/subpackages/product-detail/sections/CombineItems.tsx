import { Image } from 'expo-image'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ProductDetailDivider } from '@/features/goods/ProductDetailDivider'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { CombineItem } from '@/store/records/goods'

/** What a set consists of. */
export function CombineItems({ items }: { items?: CombineItem[] | null }) {
  const look = useLook()
  if (!items?.length) return null
  return (
    <View style={look.block}>
      <ProductDetailDivider />
      <Text role="heading" style={look.title}>
        组合内容
      </Text>
      <ScrollArea horizontal contentContainerStyle={look.row}>
        {items.map(({ pictureUrl, name, quantity }, index) => (
          <View key={index} style={look.item}>
            <Image source={pictureUrl} style={look.picture} />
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
  title: { minHeight: 100, paddingTop: 28, paddingLeft: 32, fontSize: 30, fontWeight: 500, color: '#000000' },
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
