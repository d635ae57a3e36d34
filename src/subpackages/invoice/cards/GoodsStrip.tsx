import type { ReactNode } from 'react'
import { ScrollView, Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { OrderPicture } from '@/features/orders/OrderPicture'
import type { InvoicedItem } from '@/services/invoices/invoice'
import { getImageUrlByGlobal } from '@/store/theme'

const MOST_IN_VIEW = 3

/** The goods of an order: one with its name, several by their pictures. The children stand at the right. */
export function GoodsStrip({ items, children }: { items: InvoicedItem[]; children: ReactNode }) {
  const look = useLook()
  const only = items.length === 1 ? items[0] : undefined
  const overflows = items.length > MOST_IN_VIEW
  return (
    <View style={look.strip}>
      {only ? (
        <>
          <OrderPicture src={only.productPictureUrl} />
          <View style={look.texts}>
            <Text numberOfLines={2} style={look.name}>
              {only.productName}
            </Text>
            {!!only.styleName && (
              <Text numberOfLines={1} style={look.style}>
                {only.styleName}
              </Text>
            )}
          </View>
        </>
      ) : (
        <View style={look.fill}>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={look.pictures}>
            {drawRows(items, ({ productPictureUrl }, index) => (
              <OrderPicture key={index} src={productPictureUrl} />
            ))}
            {overflows && <View style={look.spare} />}
          </ScrollView>
          {overflows && <ImagePlus src={getImageUrlByGlobal('icon_order_shadow.png')} style={look.shadow} />}
        </View>
      )}
      <View style={look.side}>{children}</View>
    </View>
  )
}

export function Pieces({ quantity }: { quantity?: number | null }) {
  const look = useLook()
  return <Text style={look.style}>共{quantity ?? 0}件</Text>
}

const useLook = createLook({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  fill: { flex: 1, minWidth: 0 },
  texts: { flex: 1, gap: 8 },
  name: { fontSize: 28, color: '#000' },
  style: { fontSize: 24, color: '#999' },
  pictures: { gap: 12 },
  spare: { width: 16 },
  shadow: { position: 'absolute', top: 0, right: 0, width: 16, height: 160 },
  side: { alignItems: 'flex-end', gap: 6 },
})
