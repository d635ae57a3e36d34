import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import type { MallActivityDetail } from '@/store/records/mallActivity'

import { listNotices } from './detailTexts'

export function ActivityTime({ entity }: { entity: MallActivityDetail }) {
  const look = useLook()
  return (
    <View style={look.block}>
      <Text role="heading" style={look.title}>
        须知
      </Text>
      {listNotices(entity).map(({ label, value, remark }) => (
        <View key={label} style={look.row}>
          <Text style={[look.text, look.label]}>{label}</Text>
          <Text style={look.text}>
            {value}
            <Text style={look.remark}>{remark}</Text>
          </Text>
        </View>
      ))}
    </View>
  )
}

const useLook = createLook({
  block: { rowGap: 20, padding: 32 },
  title: { fontSize: 30, fontWeight: 'bold', color: '#000' },
  row: { rowGap: 4 },
  text: { fontSize: 26, lineHeight: 38, color: '#333' },
  label: { fontWeight: 500 },
  remark: { color: '#666' },
})
