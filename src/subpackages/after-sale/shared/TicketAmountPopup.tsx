import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import type { TicketRefundAmounts } from '@/store/records/afterSale'

import { counts } from './amounts'

interface Props {
  amounts?: TicketRefundAmounts | null
  heading?: string
  visible: boolean
  onClose: () => void
}

/** Splits the refund of tickets into cash and points. */
export function TicketAmountPopup({ amounts, heading, visible, onClose }: Props) {
  const look = useLook()
  const { totalRefundAmount: cash, totalRefundPoints: points } = amounts ?? {}
  const row = (label: string, value: string) => (
    <View style={look.row}>
      <Text style={look.text}>{label}</Text>
      <Text style={look.text}>{value}</Text>
    </View>
  )
  return (
    <OverlayPopup
      overlayStyle="action-sheet"
      actionSheetTitle="申请金额"
      isOpened={visible}
      onClose={onClose}
    >
      <View style={look.body}>
        {!!heading && <Text style={look.heading}>{heading}</Text>}
        {(counts(cash) || !counts(points)) && row('现金', `¥${counts(cash) ? cash : 0}`)}
        {counts(points) && row('积分', String(points))}
      </View>
    </OverlayPopup>
  )
}

const useLook = createLook({
  body: { paddingHorizontal: 32, paddingBottom: 90 },
  heading: { paddingVertical: 16, fontSize: 30, fontWeight: 500, color: '#000' },
  row: { minHeight: 72, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { fontSize: 26, lineHeight: 38, color: '#000' },
})
