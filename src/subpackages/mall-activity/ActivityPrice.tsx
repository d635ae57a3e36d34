import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import type { TicketPurchaseInfo } from '@/store/records/mallActivity'

interface Props {
  ticketPurchaseInfo?: TicketPurchaseInfo | null
  /** "报名", "购买" or nothing: it follows "免费". */
  joinText?: string
  small?: boolean
}

/** Numbers are written large, words small. */
function listPieces(info: TicketPurchaseInfo): (number | string)[] {
  const { cheapestPointPrice, cheapestSalesPrice } = info
  // Only `null` says that there is no price. One that is left out is 0.
  if (cheapestPointPrice === null && cheapestSalesPrice === null) return []
  const points = Number(cheapestPointPrice ?? 0)
  const yuan = Number(cheapestSalesPrice ?? 0)
  return [
    ...(points ? [points, '积分'] : []),
    ...(points && yuan ? ['+'] : []),
    ...(yuan || !points ? [yuan, '元'] : []),
    ...(info.hasMultipleNonFreeTickets ? ['起'] : []),
  ]
}

/** What the cheapest ticket of an activity costs. */
export function ActivityPrice({ ticketPurchaseInfo, joinText = '', small = false }: Props) {
  const look = useLook()
  const { secondary: color } = useThemeTones()
  if (!ticketPurchaseInfo) return null
  if (ticketPurchaseInfo.allTicketsFree)
    return <Text style={[small ? look.smallFree : look.free, { color }]}>免费{joinText}</Text>

  const pieces = listPieces(ticketPurchaseInfo)
  if (pieces.length === 0) return null
  const [value, unit] = small ? [look.smallValue, look.smallUnit] : [look.value, look.unit]
  return (
    <View style={look.price}>
      {pieces.map((piece, index) => (
        <Text key={index} style={[typeof piece === 'number' ? value : unit, { color }]}>
          {piece}
        </Text>
      ))}
    </View>
  )
}

const useLook = createLook({
  price: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  free: { fontSize: 36, fontWeight: 500 },
  smallFree: { fontSize: 28, fontWeight: 500 },
  value: { paddingRight: 4, fontSize: 52, fontWeight: 500 },
  unit: { paddingRight: 4, fontSize: 28 },
  smallValue: { paddingRight: 2, fontSize: 36, fontWeight: 500 },
  smallUnit: { paddingRight: 2, fontSize: 20 },
})
