import { Text, View } from 'react-native'

import { RewardRecordStatus } from '@/common/enums/campaign'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { drawTimeOf, statusTextOf } from '@/features/games/RewardRecordList'
import type { RewardRecord } from '@/services/games/lottery'

export function RecordRow({ record }: { record: RewardRecord }) {
  const look = useLook()
  return (
    <View style={look.row}>
      <Cover src={record.reward?.picture?.url} style={look.picture} />
      <View style={look.texts}>
        <Text numberOfLines={2} style={look.name}>
          {record.reward?.name}
        </Text>
        <View style={look.bottom}>
          <Text style={look.note}>{drawTimeOf(record)}</Text>
          <Text style={[look.note, record.status === RewardRecordStatus.Issued && look.issued]}>
            {statusTextOf(record)}
          </Text>
        </View>
      </View>
    </View>
  )
}

const useLook = createLook({
  row: {
    width: 686,
    marginTop: 32,
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  picture: { width: 160, height: 160, borderRadius: 16, backgroundColor: '#f6f6f6' },
  texts: { width: 498, paddingVertical: 8, justifyContent: 'space-between' },
  name: { fontSize: 30, lineHeight: 44, fontWeight: 500, color: '#000' },
  bottom: { flexDirection: 'row', justifyContent: 'space-between' },
  note: { fontSize: 24, color: '#666' },
  issued: { color: '#000' },
})
