import { Text, View } from 'react-native'

import { calcRemainingTime } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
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
  const { primary: color } = useThemeTones()
  const leader = group.teamLeaderName || '匿名用户'
  return (
    <View style={look.row}>
      <Avatar src={group.teamLeaderAvatar} size="small" />
      <View style={look.words}>
        <Text numberOfLines={1} style={look.name}>
          {leader}
        </Text>
        <Text style={look.hint}>
          {!!group.waitGroupBuyingNum && (
            <>
              还差<Text style={{ color }}>{group.waitGroupBuyingNum}人</Text>成团，
            </>
          )}
          {group.closesAt > 0 && <TimeLeft until={group.closesAt} />}
        </Text>
      </View>
      <ThemeButton aria-label={`参加${leader}的团`} style={look.button} onPress={onJoin}>
        去参团
      </ThemeButton>
    </View>
  )
}

function TimeLeft({ until }: { until: number }) {
  const { hour, minute, second } = calcRemainingTime(useDeadline(until), true)
  return <Text>{`剩余 ${hour}:${minute}:${second}`}</Text>
}

const useLook = createLook({
  row: { minHeight: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 20, paddingHorizontal: 32 },
  words: { flex: 1, gap: 6 },
  name: { fontSize: 28, fontWeight: 500, color: '#000' },
  hint: { fontSize: 24, color: '#999', fontVariant: ['tabular-nums'] },
  button: { minWidth: 128, minHeight: 48, fontSize: 24 },
})
