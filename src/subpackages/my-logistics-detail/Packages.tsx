import { ScrollView, Text, View } from 'react-native'

import { TabStrip } from '@/components/bars/TabStrip'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { OrderPicture } from '@/features/orders/OrderPicture'
import type { DeliveryPackage } from '@/services/orders/order'

interface Props {
  deliveryPackages: DeliveryPackage[]
  selected: number
  onSelect: (index: number) => void
}

/** The parcels of an order to choose from, and what is in the chosen one. */
export function Packages({ deliveryPackages, selected, onSelect }: Props) {
  const look = useLook()
  const { color, backgroundColor } = useThemeTones().tinted
  const goods = deliveryPackages[selected]?.goods ?? []
  if (deliveryPackages.length < 2 && !goods.length) return null
  return (
    <View style={look.packages}>
      {deliveryPackages.length > 1 && (
        <>
          <Text style={look.count}>已拆分成{deliveryPackages.length}个包裹</Text>
          <TabStrip
            tabs={deliveryPackages.map((_, id) => ({ id, name: `包裹${id + 1}` }))}
            chosen={selected}
            color={color}
            look={{ ...look, chosenTab: { backgroundColor } }}
            onChoose={onSelect}
          />
        </>
      )}
      {goods.length > 0 && (
        <View style={look.goods}>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={look.pictures}>
            {drawRows(goods, ({ name, pic }, index) => (
              <View key={index} accessible role="img" aria-label={name ?? undefined}>
                <OrderPicture src={pic} />
              </View>
            ))}
          </ScrollView>
          <Text style={look.pieces}>共{goods.reduce((sum, { quantity }) => sum + (quantity ?? 0), 0)}件</Text>
        </View>
      )}
    </View>
  )
}

const useLook = createLook({
  packages: { gap: 24, paddingTop: 32, paddingHorizontal: 32 },
  count: { fontSize: 30, fontWeight: 500, color: '#000' },
  strip: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  tab: { paddingHorizontal: 36, paddingVertical: 14, borderRadius: 32, backgroundColor: '#f6f6f6' },
  name: { fontSize: 26, color: '#333' },
  goods: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  pictures: { gap: 16 },
  pieces: { flexShrink: 0, fontSize: 24, color: '#999' },
})
