import { Pressable, Text, View } from 'react-native'

import { OrderStatus } from '@/common/enums/order'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

import type { OrderActions } from '../actions/orderButtons'
import { OrderDetailButtons } from '../actions/OrderDetailButtons'
import { getOrderStatusText } from '../orderRules'
import { awaitsMergedPayment, type ListedOrder, openListedOrder } from './listedOrder'
import { MyOrdersGoodsItem } from './MyOrdersGoodsItem'
import { OrderLogisticsLine } from './OrderLogisticsLine'

export function OrderCard({ order, actions }: { order: ListedOrder; actions: OrderActions }) {
  const look = useLook()
  const touchArea = useTouchArea()
  const { primary } = useThemeTones()
  const isOver = (order.orderStatus ?? 0) >= OrderStatus.SignedIn
  // Whoever pays or cancels one of them does so with all, and the card shows only the amount of one.
  const open = () => openListedOrder(order)
  const mergedActions = { ...actions, onCommit: open, onCancel: open }
  return (
    <View role="article" style={look.card}>
      <View style={look.header}>
        <ImagePlus src={getImageUrlByGlobal('store.png')} style={look.icon} />
        <Text numberOfLines={1} style={look.name}>
          {order.merchant.name || order.subsite.subsiteName}
        </Text>
        <Text style={[look.status, !isOver && { color: primary }]}>{getOrderStatusText(order)}</Text>
        {isOver && !!order.isDeletable && (
          <Pressable
            role="button"
            aria-label="删除订单"
            {...touchArea}
            style={look.delete}
            onPress={() => actions.onOrderdelete(order)}
          >
            <ImagePlus src={getImageUrlByGlobal('delete.png')} style={look.icon} />
          </Pressable>
        )}
      </View>
      <MyOrdersGoodsItem goodsItem={order} />
      <OrderLogisticsLine order={order} />
      <OrderDetailButtons order={order} actions={awaitsMergedPayment(order) ? mergedActions : actions} />
    </View>
  )
}

const useLook = createLook(
  {
    card: {
      gap: 24,
      marginTop: 20,
      marginHorizontal: 24,
      padding: 24,
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    icon: { width: 32, height: 32 },
    name: { flex: 1, fontSize: 28, fontWeight: 500, color: '#000' },
    status: { fontSize: 26, color: '#000' },
    delete: { marginLeft: 4, paddingLeft: 16, borderLeftWidth: 1, borderLeftColor: '#ddd' },
  },
  {
    card: {
      marginTop: 0,
      marginHorizontal: 0,
      padding: 32,
      borderRadius: 0,
      borderBottomWidth: 1,
      borderBottomColor: '#000',
      backgroundColor: 'transparent',
    },
  },
)
