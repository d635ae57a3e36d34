import { Pressable, Text, View } from 'react-native'

import { OrderAuditProcessStatus, OrderStatus } from '@/common/enums/order'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

import { toAfterSaleDetail, toLogisticsDetail } from '../orderPages'
import type { ListedOrder } from './listedOrder'
import { MyOrdersCountDown } from './MyOrdersCountDown'

/** The latest news of an order: the time to pay, a cancellation, an after-sale, or where its parcel is. */
export function OrderLogisticsLine({ order }: { order: ListedOrder }) {
  const look = useLook()
  const { primary: backgroundColor } = useThemeTones()
  const { id, deliveryModeId, orderCancel, afterSales, payBy } = order
  const isUnpaid = order.orderStatus === OrderStatus.ToBePaid
  const cancellation = orderCancel?.status === OrderAuditProcessStatus.Rejected ? undefined : orderCancel
  const request = cancellation ?? afterSales
  const trace = request ? undefined : order.traces?.at(-1)
  if (isUnpaid ? !payBy : !request && !trace) return null

  const news = (
    <>
      {orderCancel?.status !== OrderAuditProcessStatus.Waited && !afterSales && (
        <View style={[look.badge, { backgroundColor }]}>
          <ImagePlus
            src={getImageUrlByGlobal(isUnpaid ? 'icon_clock.png' : 'icon_transport.png')}
            style={look.icon}
          />
        </View>
      )}
      <View style={look.words}>
        {isUnpaid ? (
          <MyOrdersCountDown payBy={payBy} style={look.text} />
        ) : (
          <Text numberOfLines={2} style={look.text}>
            {request ? request.description : trace?.content}
          </Text>
        )}
        {!isUnpaid && trace && <Text style={look.time}>{trace.time}</Text>}
      </View>
    </>
  )
  if (isUnpaid || cancellation) return <View style={look.line}>{news}</View>
  return (
    <Pressable
      role="link"
      style={look.line}
      onPress={() =>
        afterSales ? toAfterSaleDetail(afterSales.id) : toLogisticsDetail({ id, deliveryModeId })
      }
    >
      {news}
      <ImagePlus src={getImageUrlByGlobal('arrow_right.png')} style={look.arrow} />
    </Pressable>
  )
}

const useLook = createLook(
  {
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 16,
      padding: 16,
      borderRadius: 12,
      backgroundColor: '#f6f6f6',
    },
    badge: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
    icon: { width: 26, height: 26 },
    words: { flex: 1, gap: 4 },
    text: { fontSize: 24, color: '#333' },
    time: { fontSize: 22, color: '#999' },
    arrow: { width: 28, height: 28 },
  },
  { line: { backgroundColor: 'rgba(0, 0, 0, 0.04)' } },
)
