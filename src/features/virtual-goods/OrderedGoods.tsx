import Big from 'big.js'
import { Text, View } from 'react-native'

import { VirtualProductTypeEnum } from '@/common/enums/virtualProduct'
import { createLook } from '@/components/look'
import { OrderPicture } from '@/features/orders/OrderPicture'
import { OrderPrice } from '@/features/orders/OrderPrice'
import { describePointsPrice } from '@/features/points/describePointsPrice'

import { GroupTag } from './groupParts'
import type { TimedOrder } from './orderStanding'

export function BoughtGoods({ order }: { order: TimedOrder }) {
  const look = useLook()
  return (
    <View style={look.row}>
      <OrderPicture src={order.picUrl} />
      <View style={look.texts}>
        <Text numberOfLines={2} style={look.name}>
          {order.productName}
        </Text>
        {order.orderType === VirtualProductTypeEnum.GroupBuyingCoupon && <GroupTag order={order} />}
      </View>
      <View style={look.trailing}>
        <OrderPrice amount={order.totalAmount} />
        <Text style={look.count}>{`共${order.quantity ?? 0}件`}</Text>
      </View>
    </View>
  )
}

/** What one of so many `shares` of an exchange has cost: "200积分+9.9元". */
function describeExchangePrice({ payablePointAmount, totalAmount }: TimedOrder, shares = 1) {
  const shareOf = (amount?: number | null) =>
    Big(amount ?? 0)
      .div(shares)
      .round(2)
      .toNumber()
  return describePointsPrice(shareOf(payablePointAmount), shareOf(totalAmount))
}

export function ExchangedGoods({ order }: { order: TimedOrder }) {
  const look = useLook()
  const quantity = order.quantity || 1
  return (
    <>
      <View style={look.row}>
        <OrderPicture src={order.picUrl} />
        <View style={look.texts}>
          <Text numberOfLines={2} style={look.name}>
            {order.productName}
          </Text>
          <View style={look.unitLine}>
            <Text style={look.name}>{describeExchangePrice(order, quantity)}</Text>
            <Text style={look.count}>{`x${quantity}`}</Text>
          </View>
        </View>
      </View>
      <Text style={look.total}>{`共${quantity}件，合计：${describeExchangePrice(order)}`}</Text>
    </>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', gap: 20 },
  texts: { flex: 1, gap: 12 },
  name: { fontSize: 28, lineHeight: 40, color: '#000000' },
  trailing: { alignItems: 'flex-end', gap: 8 },
  count: { fontSize: 24, color: '#999999' },
  unitLine: {
    marginTop: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  total: { marginTop: 20, fontSize: 26, color: '#000000', textAlign: 'right' },
})
