import { ScrollView, Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { OrderPicture } from '@/features/orders/OrderPicture'
import { OrderPrice } from '@/features/orders/OrderPrice'
import type { CancelledOrder } from '@/services/after-sale/afterSaleRecords'
import { getImageUrlByGlobal } from '@/store/theme'

import { Panel } from '../../shared/Panel'

/** So many pictures fit beside the amount. */
const IN_SIGHT = 3

export function RefundedOrder({ merchantName, orderItems, orderAmount, productNum }: CancelledOrder) {
  const look = useLook()
  const items = orderItems ?? []
  const pictures = drawRows(items, ({ productPritureUrl }, index) => (
    <OrderPicture key={index} src={productPritureUrl} />
  ))
  return (
    <Panel title={merchantName ?? undefined}>
      <View style={look.row}>
        {items.length === 1 ? (
          <View style={look.single}>
            {pictures}
            <Text numberOfLines={3} style={look.name}>
              {items[0]?.productName}
            </Text>
          </View>
        ) : (
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={look.strip}>
            {pictures}
          </ScrollView>
        )}
        <View style={look.sum}>
          {items.length > IN_SIGHT && (
            <ImagePlus
              src={getImageUrlByGlobal('icon_order_shadow.png')}
              mode="scaleToFill"
              style={look.shadow}
            />
          )}
          <OrderPrice amount={orderAmount} />
          <Text style={look.pieces}>共{productNum ?? 0}件</Text>
        </View>
      </View>
    </Panel>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', paddingVertical: 14 },
  single: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 20 },
  name: { flex: 1, fontSize: 28, color: '#000' },
  strip: { gap: 16, paddingRight: 16 },
  sum: { minWidth: 160, alignItems: 'flex-end', justifyContent: 'center', gap: 6, paddingLeft: 16 },
  shadow: { position: 'absolute', top: 0, left: -20, width: 20, height: 160 },
  pieces: { fontSize: 24, color: '#888' },
})
