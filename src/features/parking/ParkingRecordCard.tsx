import { type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { secondToDate } from '@/common/pure/durations'
import { formatPrice } from '@/common/pure/prices'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { CarparkOrderRecord } from '@/services/parking/carpark'
import { getImageUrlByGlobal } from '@/store/theme'

import { formatInvoiceTime } from './formatInvoiceTime'
import { ParkingFact } from './ParkingFact'

interface Props {
  order: CarparkOrderRecord
  /** Among the orders to invoice it has no badge, the amount as it came, and dotted dates. */
  toInvoice?: boolean
  style?: StyleProp<ViewStyle>
}

/** A paid parking order. */
export function ParkingRecordCard({ order, toInvoice = false, style }: Props) {
  const look = useLook()
  const writeTime = (time?: string | null) => (toInvoice ? formatInvoiceTime(time) : time)
  const amount = order.payAmount ?? 0
  return (
    <View style={[look.card, style]}>
      <View style={look.head}>
        {!toInvoice && (
          <View style={look.badge}>
            <ImagePlus src={getImageUrlByGlobal('icon／16／车牌@2x.png')} style={look.car} />
          </View>
        )}
        <Text style={[look.strong, look.plate]}>{order.carNumber}</Text>
        <Text style={look.strong}>{toInvoice ? `￥${amount}` : `¥${formatPrice(amount)}`}</Text>
      </View>
      <ParkingFact title="车场名称">{order.carparkName}</ParkingFact>
      <ParkingFact title="入场时间">{writeTime(order.entryTime)}</ParkingFact>
      <ParkingFact title="缴费时间">{writeTime(order.paidTime)}</ParkingFact>
      <ParkingFact title="停车时长">{secondToDate(order.parkingTimeSec ?? 0)}</ParkingFact>
    </View>
  )
}

const useLook = createLook({
  card: { minHeight: 360, padding: 32, paddingBottom: 24, borderRadius: 16, backgroundColor: '#fff' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48, marginBottom: 32 },
  badge: { padding: 8, borderRadius: 24, backgroundColor: '#007046' },
  car: { width: 32, height: 32 },
  strong: { fontSize: 32, fontWeight: 500, color: '#000' },
  plate: { flex: 1 },
})
