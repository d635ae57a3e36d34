import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { CommissionAccount } from '@/services/distribution/distribution'
import { getImageUrlByGlobal } from '@/store/theme'

const rows = [
  { title: '分享量', icon: 'icon_share.png', explanation: '分销员分享商品的次数', field: 'shareQuantity' },
  { title: '点击量', icon: 'icon_click.png', explanation: '顾客点击分销商品的次数', field: 'hits' },
  { title: '成交量', icon: 'icon_make_deal.png', explanation: '顾客实际购买的商品数量', field: 'turnover' },
] as const

export function Statistics({ account }: { account: CommissionAccount }) {
  const look = useLook()
  return (
    <View style={look.block}>
      <Text role="heading" style={look.heading}>
        我的战绩
      </Text>
      {rows.map(({ title, icon, explanation, field }) => (
        <View key={field} style={look.row}>
          <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />
          <View style={look.texts}>
            <Text style={look.title}>{title}</Text>
            <Text numberOfLines={1} style={look.explanation}>
              {explanation}
            </Text>
          </View>
          <Text style={look.value}>{account[field] ?? 0}</Text>
        </View>
      ))}
    </View>
  )
}

const useLook = createLook(
  {
    block: { gap: 36, padding: 32, borderRadius: 24, backgroundColor: '#fff' },
    heading: { fontSize: 32, fontWeight: 600, color: '#111' },
    row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
    icon: { width: 52, height: 52 },
    texts: { flex: 1, gap: 4 },
    title: { fontSize: 28, color: '#111' },
    explanation: { fontSize: 24, color: '#999' },
    value: { fontSize: 36, fontWeight: 600, color: '#111' },
  },
  { block: { borderRadius: 8, borderWidth: 1, borderColor: '#000' } },
)
