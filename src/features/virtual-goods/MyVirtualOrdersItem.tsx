import { Pressable, Text, View } from 'react-native'

import { VirtualOrderRefundStatus, VirtualOrderStatus as Status } from '@/common/enums/virtualProduct'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { MyOrdersCountDown } from '@/features/orders/list/MyOrdersCountDown'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { getImageUrlByGlobal } from '@/store/theme'

import { GroupCountDown } from './groupParts'
import { getBuyAgainLabel, isExchange } from './orderActions'
import { BoughtGoods, ExchangedGoods } from './OrderedGoods'
import { type OrderStanding, type TimedOrder, useOrderStanding } from './orderStanding'
import { type VirtualOrderButton, VirtualOrderButtons } from './VirtualOrderButtons'

/** Rows are reused for other orders, so the list runs the actions of the buttons. */
interface Props {
  order: TimedOrder
  onPay: () => void
  onCancel: () => void
  onBuyAgain: () => void
}

const settled = [Status.Payment, Status.Cancel, Status.Receive, Status.Close, Status.RefundFinish]

function listButtons(
  { status, isGroupInProgress }: OrderStanding,
  { order, onPay, onCancel, onBuyAgain }: Props,
): VirtualOrderButton[] {
  if (status === Status.Create)
    return [
      { label: '取消订单', kind: 'cancel', onPress: onCancel },
      { label: '去支付', onPress: onPay },
    ]
  const isSettled = status
    ? settled.includes(status)
    : order.refundStatus === VirtualOrderRefundStatus.RefundSucc
  return isSettled && !isGroupInProgress ? [{ label: getBuyAgainLabel(order), onPress: onBuyAgain }] : []
}

export function MyVirtualOrdersItem(props: Props) {
  const { order } = props
  const look = useLook()
  const { primary } = useThemeTones()
  const standing = useOrderStanding(order)
  const url = pageUrl('/subpackages/virtual-order-detail/index', { orderId: order.orderId })
  return (
    <Pressable role="link" accessible={false} style={look.card} onPress={() => appRouter.navigateTo({ url })}>
      <View style={look.header}>
        <Text numberOfLines={1} style={look.number}>{`订单号:${order.orderNo ?? ''}`}</Text>
        <Text style={[look.status, { color: primary }]}>{standing.label}</Text>
      </View>
      <View style={look.body}>
        {standing.status === Status.Create && order.payBy !== undefined && (
          <View style={look.time}>
            <View style={[look.clock, { backgroundColor: primary }]}>
              <ImagePlus src={getImageUrlByGlobal('icon_clock.png')} style={look.clockIcon} />
            </View>
            <MyOrdersCountDown payBy={order.payBy} style={look.timeText} />
          </View>
        )}
        <View style={look.goods}>
          {isExchange(order) ? <ExchangedGoods order={order} /> : <BoughtGoods order={order} />}
        </View>
        <VirtualOrderButtons buttons={listButtons(standing, props)} style={look.foot} />
        {standing.isGroupInProgress && <GroupCountDown order={order} style={look.foot} />}
      </View>
    </Pressable>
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
    header: { flexDirection: 'row', alignItems: 'center', gap: 16 },
    number: { flex: 1, fontSize: 26, color: '#666666' },
    status: { fontSize: 26, fontWeight: 500 },
    body: {},
    time: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      marginBottom: 32,
      padding: 16,
      borderRadius: 12,
      backgroundColor: '#f8f8f8',
    },
    clock: { padding: 4, borderRadius: 16 },
    clockIcon: { width: 24, height: 24 },
    timeText: { flex: 1, fontSize: 24, color: '#666666', fontVariant: ['tabular-nums'] },
    goods: {},
    foot: { marginTop: 20 },
  },
  {
    card: { marginTop: 32, marginHorizontal: 32, padding: 0, backgroundColor: 'transparent' },
    number: { color: '#000000' },
    body: { borderWidth: 1, borderColor: '#000000', borderRadius: 8, overflow: 'hidden' },
    time: { marginBottom: 0, paddingHorizontal: 32, borderRadius: 0 },
    goods: { padding: 32 },
    foot: { marginTop: 0, padding: 32, borderTopWidth: 1, borderTopColor: '#000000' },
  },
)
