import { type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { secondToDate } from '@/common/pure/durations'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Fact } from '@/components/texts/Fact'
import { Price } from '@/components/texts/Price'
import type { CarparkOrderRecord } from '@/services/parking/carpark'
import { getImageUrlByGlobal } from '@/store/theme'

import { formatInvoiceTime } from './formatInvoiceTime'

interface Props {
  order: CarparkOrderRecord
  /** Among the orders to invoice it has no badge, and dotted dates. */
  toInvoice?: boolean
  style?: StyleProp<ViewStyle>
}

/** A paid parking order. */
export function ParkingRecordCard({ order, toInvoice = false, style }: Props) {
  const look = useLook()
  const writeTime = (time?: string | null) => (toInvoice ? formatInvoiceTime(time) : time)
  return (
    <View style={[look.card, style]}>
      <View style={look.head}>
        {!toInvoice && (
          <View style={look.badge}>
            <ImagePlus src={getImageUrlByGlobal('icon／16／车牌@2x.png')} style={look.car} />
          </View>
        )}
        <Text style={[look.strong, look.plate]}>{order.carNumber}</Text>
        <Price amount={order.payAmount} sign={toInvoice ? '￥' : '¥'} style={look.strong} />
      </View>
      <Fact label="车场名称">{order.carparkName}</Fact>
      <Fact label="入场时间">{writeTime(order.entryTime)}</Fact>
      <Fact label="缴费时间">{writeTime(order.paidTime)}</Fact>
      <Fact label="停车时长">{secondToDate(order.parkingTimeSec ?? 0)}</Fact>
    </View>
  )
}

const useLook = createLook({
  card: { gap: 18, padding: 32, borderRadius: 16, backgroundColor: '#fff' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48, marginBottom: 23 },
  badge: { padding: 8, borderRadius: 24, backgroundColor: '#007046' },
  car: { width: 32, height: 32 },
  strong: { fontSize: 32, fontWeight: 500, color: '#000' },
  plate: { flex: 1 },
})
