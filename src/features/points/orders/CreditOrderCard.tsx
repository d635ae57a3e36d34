import type { ReactNode } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { toOrderDetail } from '@/features/orders/orderPages'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { CreditShopOrderSummary } from '@/services/points/creditShopOrder'
import { getImageUrlByGlobal } from '@/store/theme'

import { describePointsPrice } from '../describePointsPrice'
import { isGoodsOrder } from './creditOrderRules'

interface Props {
  order: CreditShopOrderSummary
  statusLabel?: string
  /** Stands above the goods. */
  news?: ReactNode
  buttons?: ReactNode
}

function onItemClick(order: CreditShopOrderSummary) {
  const { orderId, orderNo } = order
  if (isGoodsOrder(order)) toOrderDetail({ orderId, mergePaymentId: orderNo })
  else appRouter.navigateTo({ url: pageUrl('/subpackages/virtual-order-detail/index', { orderId }) })
}

/** An order of the points shop, or an application for its refund. A tap opens the order. */
export function CreditOrderCard({ order, statusLabel, news, buttons }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const item = order.orderItems?.[0]
  return (
    <Pressable role="link" accessible={false} style={look.card} onPress={() => onItemClick(order)}>
      <View style={look.header}>
        {!isSimple && <ImagePlus src={getImageUrlByGlobal('mall.png')} style={look.icon} />}
        <Text numberOfLines={1} style={look.title}>
          {isSimple ? `订单号:${order.orderNo ?? ''}` : order.subsiteName}
        </Text>
        <Text style={[look.status, { color: primary }]}>{statusLabel}</Text>
      </View>
      <View style={look.body}>
        {news}
        <View style={look.goods}>
          <Cover src={item?.picUrl} mode="aspectFill" style={look.picture} />
          <View style={look.texts}>
            <Text numberOfLines={2} style={look.name}>
              {item?.productName}
            </Text>
            <View style={look.priceLine}>
              <Text style={look.price}>{describePointsPrice(item?.point, item?.price)}</Text>
              <Text style={look.count}>x{order.totalQuantity}</Text>
            </View>
          </View>
        </View>
        <Text style={[look.count, look.total]}>
          共{order.totalQuantity}件，合计：
          <Text style={look.sum}>{describePointsPrice(order.payablePointAmount, order.payableAmount)}</Text>
        </Text>
        {!!buttons && <View style={look.buttons}>{buttons}</View>}
      </View>
    </Pressable>
  )
}

const useLook = createLook(
  {
    card: {
      marginTop: 20,
      marginHorizontal: 24,
      padding: 24,
      gap: 24,
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    icon: { width: 32, height: 32 },
    title: { flex: 1, fontSize: 28, fontWeight: 500, color: '#000' },
    status: { fontSize: 26 },
    body: { gap: 20 },
    goods: { flexDirection: 'row', gap: 20 },
    picture: { width: 160, height: 160, borderRadius: 12, backgroundColor: '#f6f6f6' },
    texts: { flex: 1, justifyContent: 'space-between' },
    name: { fontSize: 28, lineHeight: 40, color: '#000' },
    priceLine: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
    price: { fontSize: 26, color: '#000' },
    count: { fontSize: 24, color: '#999' },
    total: { textAlign: 'right' },
    sum: { fontSize: 30, fontWeight: 600, color: '#000' },
    buttons: { flexDirection: 'row-reverse', flexWrap: 'wrap', gap: 16 },
  },
  {
    card: { marginHorizontal: 8, backgroundColor: 'transparent' },
    body: { padding: 32, borderWidth: 2, borderRadius: 8, borderColor: '#000' },
    buttons: { marginHorizontal: -32, paddingTop: 32, paddingHorizontal: 32, borderTopWidth: 1 },
  },
)
