import { Animated, Text, View } from 'react-native'

import { InvitationRecordresult } from '@/common/enums/campaign'
import { getPx } from '@/common/pure/layout'
import type { Load } from '@/components/hooks/useLoad'
import { useRounds } from '@/components/hooks/useRounds'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import type { InvitationRecord } from '@/services/campaigns/invitation'
import { getImageUrlByGlobal } from '@/store/theme'

import { EmptyView } from './EmptyView'

const ROW_HEIGHT = 100
const ROWS_IN_SIGHT = 3
const TIME_PER_ROW = 2000

interface Props {
  records: Load<InvitationRecord[]>
  markPicture: string
}

/** The friends that the member has invited. More than there is room for pass by without end. */
export function InvitationRecords({ records, markPicture }: Props) {
  const look = useLook()
  const list = records.data ?? []
  const passes = list.length > ROWS_IN_SIGHT
  const translateY = useRounds(list.length * TIME_PER_ROW, passes).interpolate({
    inputRange: [0, 1],
    outputRange: [0, passes ? -list.length * getPx(ROW_HEIGHT) : 0],
  })
  const rows = drawRows(list, (record, index) => (
    <Row key={index} record={record} markPicture={markPicture} />
  ))
  return (
    <View style={look.card}>
      <Text role="heading" style={look.title}>
        邀请好友记录
      </Text>
      {records.failed ? (
        <LoadFailure error={records.error} onRetry={records.reload} />
      ) : (
        <View style={look.window}>
          {list.length === 0 && !records.loading && <EmptyView />}
          <Animated.View style={{ transform: [{ translateY }] }}>
            {rows}
            {/* The first rows follow the last, so that the jump back is not seen. */}
            {passes && <View aria-hidden>{rows.slice(0, ROWS_IN_SIGHT)}</View>}
          </Animated.View>
        </View>
      )}
    </View>
  )
}

function Row({ record, markPicture }: { record: InvitationRecord; markPicture: string }) {
  const look = useLook()
  return (
    <View style={[look.row, { height: getPx(ROW_HEIGHT) }]}>
      <ImagePlus src={record.avatarUrl || getImageUrlByGlobal('default-avatar.png')} style={look.avatar} />
      <Text numberOfLines={1} style={look.name}>
        {record.name}
      </Text>
      <View style={look.badge}>
        <BackgroundImage src={markPicture} resizeMode="stretch" />
        <Text style={look.result}>
          {record.result === InvitationRecordresult.Success ? '成功' : '已邀请'}
        </Text>
      </View>
      <Text style={look.time}>{record.invitationTime}</Text>
    </View>
  )
}

const useLook = createLook({
  card: { padding: 32, borderRadius: 24, backgroundColor: '#fff' },
  title: { marginBottom: 16, fontSize: 32, fontWeight: 600, color: '#333', textAlign: 'center' },
  window: { height: ROWS_IN_SIGHT * ROW_HEIGHT, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 14 },
  avatar: { width: 64, height: 64, borderRadius: 32 },
  name: { flexShrink: 1, fontSize: 28, color: '#333' },
  badge: { paddingHorizontal: 16, paddingVertical: 4 },
  result: { fontSize: 20, color: '#7c3a12' },
  time: { marginLeft: 'auto', flexShrink: 0, fontSize: 22, color: '#999' },
})
