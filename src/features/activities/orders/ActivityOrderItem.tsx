import { Pressable, Text, View } from 'react-native'

import { MyTicketPurchaseOrderStatus, MyTicketPurchaseOrderStatusText } from '@/common/enums/mallActivity'
import { useAskWhenDue } from '@/components/hooks/useAskWhenDue'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { TicketPurchaseOrderRow } from '@/services/activities/ticketPurchaseRecords'
import { getImageUrlByGlobal } from '@/store/theme'

import { TicketPrice } from '../TicketPrice'
import { listPricePieces } from '../ticketPrices'
import { ActivityOrderBtn } from './ActivityOrderBtn'
import { OrderCard } from './OrderCard'
import { OrderedActivity } from './OrderedActivity'
import { formatPayTimeLeft, payDeadlineOf } from './ticketOrderRules'
import { type TicketOrderActionOptions, toTicketOrder, useTicketOrderActions } from './useTicketOrderActions'

const MINUTE = 60_000

interface Props extends Pick<TicketOrderActionOptions, 'onRefresh' | 'sensorsClickTrack'> {
  entity: TicketPurchaseOrderRow
}

export function ActivityOrderItem({ entity, ...host }: Props) {
  const look = useLook()
  const touchArea = useTouchArea()
  const { id, orderInfo, activityInfo, joinDateTime } = entity
  const activity = { name: activityInfo?.mallActivityName, picture: activityInfo?.picture?.url, joinDateTime }
  const act = useTicketOrderActions({
    recordId: id,
    orderInfo,
    mallActivityAfterSaleMallActivityInfo: activity,
    ...host,
  })
  const deadline = orderInfo.orderStatus === MyTicketPurchaseOrderStatus.WaitPay && payDeadlineOf(orderInfo)
  return (
    <OrderCard
      subsiteName={activityInfo?.subsiteName}
      status={orderInfo.orderStatus ? MyTicketPurchaseOrderStatusText[orderInfo.orderStatus] : undefined}
      quantity={orderInfo.totalQuantity}
      total={
        <TicketPrice pieces={listPricePieces(orderInfo.totalSalesAmount, orderInfo.totalPointAmount, [0])} />
      }
      control={
        !!orderInfo.isDeletable && (
          <Pressable
            role="button"
            aria-label="删除"
            {...touchArea}
            style={look.remove}
            onPress={() => act('remove')}
          >
            <ImagePlus src={getImageUrlByGlobal('delete.png')} style={look.icon} />
          </Pressable>
        )
      }
      buttons={<ActivityOrderBtn orderInfo={orderInfo} onAction={act} />}
      onPress={() => toTicketOrder(id)}
    >
      {!!deadline && <PayCountDown deadline={deadline} onOver={host.onRefresh} />}
      <OrderedActivity
        {...activity}
        price={<TicketPrice pieces={listPricePieces(entity.salesUnitPrice, entity.pointUnitPrice)} />}
        quantity={orderInfo.totalQuantity}
      />
    </OrderCard>
  )
}

function PayCountDown({ deadline, onOver }: { deadline: number; onOver?: () => unknown }) {
  const look = useLook()
  const { tinted } = useThemeTones()
  const left = useDeadline(deadline, undefined, MINUTE)
  useAskWhenDue([deadline], () => onOver?.())
  return (
    <View style={[look.countDown, { backgroundColor: tinted.backgroundColor }]}>
      <ImagePlus
        src={getImageUrlByGlobal('mall-activity/icon-time.png')}
        tintColor={tinted.color}
        style={look.icon}
      />
      {/* `left` is rounded up, and the text drops the minute that has begun. */}
      <Text style={[look.time, { color: tinted.color }]}>
        剩余支付时间 {formatPayTimeLeft(Math.max(left - 1, 1))}
      </Text>
    </View>
  )
}

const useLook = createLook({
  remove: { paddingLeft: 16, borderLeftWidth: 1, borderColor: '#e3e3e3' },
  icon: { width: 30, height: 30 },
  countDown: { flexDirection: 'row', alignItems: 'center', columnGap: 8, padding: 12, borderRadius: 8 },
  time: { fontSize: 24 },
})
