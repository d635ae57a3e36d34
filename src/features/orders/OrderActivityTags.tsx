import { Text, View } from 'react-native'

import { OrderType } from '@/common/enums/order'
import { hexToRgba } from '@/common/pure/colors'
import { dateFormat } from '@/common/pure/dates'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import type { GroupBuyingInfo } from '@/services/promotions/groupBuying'

export interface OrderActivity {
  orderType: OrderType
  deliveryEndDate?: string | null
  groupBuyingInfo?: GroupBuyingInfo | null
}

/** Tells of a presale and when it ships, or of the size of a group. */
export function OrderActivityTags({ orderType, deliveryEndDate, groupBuyingInfo }: OrderActivity) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const color = isSimple ? primary : '#f04134'
  const isPresale = orderType === OrderType.Presale
  const groupSize = orderType === OrderType.GroupBuying && groupBuyingInfo?.groupBuyingRule.quantity
  const label = isPresale ? '预售' : groupSize && `${groupSize}人团`
  if (!label) return null
  return (
    <View style={look.tags}>
      <Text style={[look.tag, { color, backgroundColor: hexToRgba(color, 0.1) }]}>{label}</Text>
      {isPresale && !!deliveryEndDate && (
        <Text style={[look.date, { color }]}>{dateFormat('m月d日', deliveryEndDate)}前发货</Text>
      )}
    </View>
  )
}

const useLook = createLook({
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  tag: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: 6, overflow: 'hidden', fontSize: 22 },
  date: { fontSize: 22 },
})
