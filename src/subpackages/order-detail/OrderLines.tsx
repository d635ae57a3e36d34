import { Fragment } from 'react'
import { Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { CopyButton } from '@/features/orders/CopyButton'
import { getImageUrlByGlobal } from '@/store/theme'

import { OrderDetailGoodsItem } from './OrderDetailGoodsItem'
import { getSubsiteOrders, type ShownOrder } from './shownOrder'

/** The goods, mall by mall and order by order. */
export function OrderLines({ order: record }: { order: ShownOrder }) {
  const look = useLook()
  return drawRows(getSubsiteOrders(record), ({ subsiteName, orders }, index) => (
    <View key={index} style={look.item}>
      <View style={look.header}>
        <ImagePlus src={getImageUrlByGlobal('store.png')} style={look.icon} />
        <Text role="heading" style={look.subsite}>
          {subsiteName}
        </Text>
      </View>
      {drawRows(orders, (order) => (
        <Fragment key={order.id}>
          <OrderDetailOrderNumber
            merchantName={order.merchantName}
            deliveryModeName={order.orderDelivery?.deliveryModeName}
            orderNumber={order.orderNumber}
          />
          <OrderDetailGoodsItem
            // Orders that are still to be paid together have no number in common, and no after-sales.
            orderNumber={record.orderNumber ?? undefined}
            products={order.products ?? []}
            orderType={order.orderType}
            deliveryEndDate={order.deliveryEndDate}
            groupBuyingInfo={record.groupBuyingInfo}
          />
        </Fragment>
      ))}
    </View>
  ))
}

interface NumberProps {
  merchantName?: string | null
  deliveryModeName?: string | null
  orderNumber?: string | null
}

function OrderDetailOrderNumber({ merchantName, deliveryModeName, orderNumber }: NumberProps) {
  const look = useLook()
  return (
    <View style={look.numberBlock}>
      <View style={look.line}>
        <Text style={look.merchant}>{merchantName}</Text>
        <Text numberOfLines={1} style={[look.aside, look.mode]}>
          {deliveryModeName}
        </Text>
      </View>
      {!!orderNumber && (
        <View style={look.line}>
          <Text style={look.aside}>订单编号：{orderNumber}</Text>
          <CopyButton text={orderNumber} />
        </View>
      )}
    </View>
  )
}

const useLook = createLook(
  {
    item: { paddingHorizontal: 32, borderTopWidth: 20, borderTopColor: '#f6f6f6', backgroundColor: '#fff' },
    header: { minHeight: 100, flexDirection: 'row', alignItems: 'center', gap: 10 },
    icon: { width: 32, height: 32 },
    subsite: { flex: 1, fontSize: 32, fontWeight: 500, color: '#000' },
    numberBlock: { gap: 8, paddingVertical: 24, borderTopWidth: 1, borderTopColor: '#eee' },
    line: { flexDirection: 'row', alignItems: 'center', gap: 16 },
    merchant: { flex: 1, fontSize: 28, fontWeight: 500, color: '#000' },
    aside: { flexShrink: 1, fontSize: 24, color: '#888' },
    mode: { flexShrink: 0 },
  },
  { item: { borderTopWidth: 1, borderTopColor: '#000', backgroundColor: 'transparent' } },
)
