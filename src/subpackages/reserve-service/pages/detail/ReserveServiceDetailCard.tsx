import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { RichTextWebView } from '@/components/richText/RichTextWebView'
import { describeDeposit } from '@/features/reservations/deposit'
import type { ReserveServiceActivity } from '@/services/reservations/serviceReservation'

export function ReserveServiceDetailCard({ activity }: { activity?: ReserveServiceActivity }) {
  const look = useLook()
  const { secondary: color } = useThemeTones()
  if (!activity) return <View style={look.panel} />
  const { name, pictures, availableStock, point, salePrice, dayStartTime, dayEndTime, info } = activity
  return (
    <View style={look.panel}>
      <View style={look.header}>
        <Cover src={pictures?.[0]?.url} mode="aspectFill" style={look.picture} />
        <View style={look.titles}>
          <Text role="heading" style={look.name}>
            {name}
          </Text>
          <Text style={look.stock}>{`剩余 ${availableStock ?? ''}`}</Text>
        </View>
      </View>
      <Row label="物品押金">
        <Text style={[look.price, { color }]}>{describeDeposit(point, salePrice) ?? '免押金'}</Text>
      </Row>
      <Row label="服务时间">
        <Text style={look.hours}>{`${dayStartTime ?? ''}-${dayEndTime ?? ''}`}</Text>
      </Row>
      {!!info && (
        <Row label="预约说明">
          <RichTextWebView nodes={info} />
        </Row>
      )}
    </View>
  )
}

function Row({ label, children }: { label: string; children: ReactNode }) {
  const look = useLook()
  return (
    <View style={look.row}>
      <Text style={look.label}>{label}</Text>
      <View style={look.value}>{children}</View>
    </View>
  )
}

const text = { fontSize: 28, lineHeight: 44 }

const useLook = createLook(
  {
    panel: { minHeight: 320, gap: 16, padding: 28, borderRadius: 16, backgroundColor: '#fff' },
    header: { flexDirection: 'row', alignItems: 'center', gap: 24, marginBottom: 8 },
    picture: { width: 140, height: 140, borderRadius: 12 },
    titles: { flex: 1, gap: 12 },
    name: { fontSize: 34, fontWeight: 700, color: '#111111' },
    stock: { fontSize: 26, color: '#666666' },
    row: { flexDirection: 'row' },
    label: { ...text, width: 164, color: '#888888' },
    value: { flex: 1 },
    price: { ...text, fontWeight: 600 },
    hours: { ...text, color: '#333333' },
  },
  {
    panel: { padding: 32, borderRadius: 0, backgroundColor: 'transparent' },
    stock: { color: '#999' },
    hours: { color: '#999' },
  },
)
