import { Text, View } from 'react-native'

import { ReserveServiceOrderStatus as Status } from '@/common/enums/reservation'
import { hexToRgba } from '@/common/pure/colors'
import { calcRemainingTime } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { OrderButton } from '@/features/orders/OrderButton'
import type { ReserveServiceOrder } from '@/services/reservations/serviceReservation'
import { getImageUrlByGlobal } from '@/store/theme'

import { describeDeposit } from './deposit'

export interface TimedReservation extends ReserveServiceOrder {
  /** When an unpaid order lapses. */
  payBy?: number
}

export function withDeadline(order: ReserveServiceOrder): TimedReservation {
  const seconds = order.orderStatus === Status.Create ? Number(order.expireTime) : 0
  return seconds > 0 ? { ...order, payBy: Date.now() + seconds * 1000 } : order
}

function describeWhereAndWhen({ orderStatus, servicePlaceName, ...times }: ReserveServiceOrder) {
  const place = servicePlaceName ?? ''
  if (orderStatus === Status.Receive) return [`可归还地:${place}`, `领取时间:${times.lendTime ?? ''}`]
  if (orderStatus === Status.Close) return [`归还地点:${place}`, `归还时间:${times.returnTime ?? ''}`]
  return [`领取地点:${place}`, `预约时间:${times.reservedTime ?? ''}`]
}

interface Props {
  order: TimedReservation
  onPay: () => void
  onCancel: () => void
  onShowQRCode: () => void
}

export function ReserveServiceOrderItem(props: Props) {
  const look = useLook()
  return (
    <View role="listitem" style={look.card}>
      <Text numberOfLines={1} style={look.header}>{`预约单号 ${props.order.orderNo ?? ''}`}</Text>
      <View style={look.frame}>
        <Content order={props.order} />
        <Footer {...props} />
      </View>
    </View>
  )
}

function Content({ order }: Pick<Props, 'order'>) {
  const look = useLook()
  const { secondary: color } = useThemeTones()
  const isCancelled = order.orderStatus === Status.Cancel
  const deposit = describeDeposit(order.pointAmount, order.orderAmount)
  return (
    <View style={look.content}>
      <View style={isCancelled && look.faded}>
        <Cover src={order.pictures?.[0]?.url} mode="aspectFill" style={look.picture} />
      </View>
      <View style={look.texts}>
        <View style={look.titleRow}>
          <Text numberOfLines={1} style={[look.title, isCancelled && look.cancelled]}>
            {order.activityName}
          </Text>
          <Text style={look.deposit}>
            {deposit !== undefined && '押金'}
            <Text style={[look.amount, { color }]}>{deposit ?? '免押金'}</Text>
          </Text>
        </View>
        {describeWhereAndWhen(order).map((line) => (
          <Text key={line} numberOfLines={1} style={look.fact}>
            {line}
          </Text>
        ))}
      </View>
    </View>
  )
}

function Footer({
  order: { orderStatus: status, orderAmount, payBy },
  onPay,
  onCancel,
  onShowQRCode,
}: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  if (status === Status.Close || status === Status.Cancel) {
    if (!Number(orderAmount)) return null
    return (
      <View style={[look.footer, status === Status.Close && look.parted]}>
        <Text style={[look.hint, { color }]}>押金已原路退回</Text>
      </View>
    )
  }
  return (
    <View style={[look.footer, look.parted]}>
      {status === Status.Create && <Countdown payBy={payBy} />}
      {(status === Status.Create || status === Status.Payment) && (
        <OrderButton type="default" onPress={onCancel}>
          取消预约
        </OrderButton>
      )}
      {status === Status.Create && <OrderButton onPress={onPay}>立即支付</OrderButton>}
      {/* In a state that the app does not know, what was lent may still have to be brought back. */}
      {status !== Status.Create && <CodeButton onPress={onShowQRCode} />}
    </View>
  )
}

function Countdown({ payBy }: { payBy?: number }) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const { hour, minute, second } = calcRemainingTime(useDeadline(payBy))
  return (
    <View style={look.countdown}>
      <Text style={look.timeLabel}>{' 剩余支付时间'}</Text>
      <Text style={[look.time, { color }]}>{`${hour}:${minute}:${second}`}</Text>
    </View>
  )
}

function CodeButton({ onPress }: { onPress: () => void }) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const tint = isSimple ? undefined : primary
  return (
    // On the usual fill, an icon in the primary colour could not be seen.
    <OrderButton
      style={[look.button, !!tint && { backgroundColor: hexToRgba(tint, 0.08) }]}
      onPress={onPress}
    >
      <ImagePlus src={getImageUrlByGlobal('theme/qr-code.png')} tintColor={tint} style={look.icon} />
      <Text style={[look.codeLabel, { color: tint ?? '#000000' }]}>二维码</Text>
    </OrderButton>
  )
}

const useLook = createLook(
  {
    card: {
      marginTop: 20,
      marginHorizontal: 24,
      paddingHorizontal: 24,
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    header: {
      paddingVertical: 22,
      borderBottomWidth: 1,
      borderColor: '#eeeeee',
      fontSize: 26,
      color: '#666666',
    },
    frame: {},
    content: { flexDirection: 'row', gap: 20, paddingVertical: 24 },
    picture: { width: 148, height: 148, borderRadius: 12 },
    faded: { opacity: 0.5, filter: 'grayscale(1)' },
    texts: { flex: 1, justifyContent: 'space-between', gap: 10 },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 8 },
    title: { flex: 1, fontSize: 30, fontWeight: 500, color: '#111111' },
    cancelled: { color: '#666' },
    deposit: { fontSize: 24, color: '#333333' },
    amount: { fontSize: 28, fontWeight: 700 },
    fact: { fontSize: 24, color: '#888888' },
    footer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: 16,
      paddingBottom: 24,
    },
    parted: {},
    hint: { fontSize: 24 },
    countdown: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
    timeLabel: { fontSize: 22, color: '#666666' },
    time: { fontSize: 24, fontWeight: 700, fontVariant: ['tabular-nums'] },
    button: { flexDirection: 'row', gap: 8 },
    icon: { width: 28, height: 28 },
    codeLabel: { fontSize: 26, fontWeight: 500 },
  },
  {
    card: { marginTop: 8, marginHorizontal: 0, paddingHorizontal: 32 },
    header: { borderBottomWidth: 0, color: '#000000' },
    frame: { borderWidth: 1, borderColor: '#000000', borderRadius: 8 },
    content: { paddingHorizontal: 24 },
    footer: { height: 124, paddingBottom: 0, paddingHorizontal: 24 },
    parted: { borderTopWidth: 1, borderTopColor: '#000000' },
  },
)
