import { Pressable, Text, View } from 'react-native'

import { calcRemainingTime } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'
import { createLook } from '@/components/look'
import { Avatar } from '@/components/pictures/Avatar'
import type { OpenGroup } from '@/services/promotions/groupBuying'

export const ROW_HEIGHT = 144

export type TimedGroup = OpenGroup & { closesAt: number }

export function ProductDetailGroupBuyingInProgressListItem({
  group,
  onJoin,
}: {
  group: TimedGroup
  onJoin: () => void
}) {
  const look = useLook()
  const leader = group.teamLeaderName || '匿名用户'
  return (
    <View style={look.row}>
      <Avatar src={group.teamLeaderAvatar ?? undefined} size="small" />
      <View style={look.words}>
        <Text numberOfLines={1} style={look.name}>
          {leader}
        </Text>
        <Text style={look.hint}>
          还差<Text style={look.green}>{group.waitGroupBuyingNum}人</Text>成团，剩余{' '}
          <TimeLeft until={group.closesAt} />
        </Text>
      </View>
      <Pressable role="button" aria-label={`参加${leader}的团`} style={look.button} onPress={onJoin}>
        <Text style={look.label}>去参团</Text>
      </Pressable>
    </View>
  )
}

function TimeLeft({ until }: { until: number }) {
  const { hour, minute, second } = calcRemainingTime(useDeadline(until), true)
  return <Text>{`${hour}:${minute}:${second}`}</Text>
}

const useLook = createLook({
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 20, paddingHorizontal: 32 },
  words: { flex: 1, gap: 6 },
  name: { fontSize: 28, fontWeight: 500, color: '#000' },
  hint: { fontSize: 24, color: '#999', fontVariant: ['tabular-nums'] },
  green: { color: '#007046' },
  button: {
    minWidth: 128,
    minHeight: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#007046',
  },
  label: { fontSize: 24, color: '#fff' },
})
