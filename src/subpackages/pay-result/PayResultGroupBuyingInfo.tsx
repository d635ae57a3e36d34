import { useState } from 'react'
import { Text, View } from 'react-native'

import { GroupBuyingStatus } from '@/common/enums/product'
import { parseDate } from '@/common/pure/dates'
import { calcRemainingTime } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Avatar } from '@/components/pictures/Avatar'
import type { GroupBuyingInfo } from '@/services/promotions/groupBuying'
import { getImageUrlByGlobal } from '@/store/theme'

/** Both times are the server's, so a phone whose clock is wrong counts rightly. */
function RemainingTime({ endTime, currentTime }: Pick<GroupBuyingInfo, 'endTime' | 'currentTime'>) {
  const { primary } = useThemeTones()
  const [end] = useState(() => Date.now() + parseDate(endTime).getTime() - parseDate(currentTime).getTime())
  const { day, hour, minute, second } = calcRemainingTime(useDeadline(end))
  return (
    <Text style={{ color: primary }}>{`${day === '0' ? '' : `${day}天 `}${hour}:${minute}:${second}`}</Text>
  )
}

/** How the group of a paid order stands. */
export function PayResultGroupBuyingInfo({ groupBuyingInfo }: { groupBuyingInfo: GroupBuyingInfo }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const { status, memberNumber, groupBuyingRule, teamLeader, teamMembers, endTime, currentTime } =
    groupBuyingInfo
  if (status !== GroupBuyingStatus.InProgress && status !== GroupBuyingStatus.Success) return null
  const { quantity } = groupBuyingRule
  return (
    <View style={look.card}>
      {status === GroupBuyingStatus.Success ? (
        <Text style={look.hint}>拼团成功，为您安排发货～</Text>
      ) : (
        <Text style={look.hint}>
          再邀请<Text style={{ color: primary }}>{quantity - memberNumber}</Text>人，马上发货！剩余
          <RemainingTime key={endTime} endTime={endTime} currentTime={currentTime} />
        </Text>
      )}
      <View style={look.avatars}>
        <View style={look.leader}>
          <Avatar size="mini" src={teamLeader?.avatarUrl} />
          <Text style={[look.tag, { backgroundColor: primary }]}>团长</Text>
        </View>
        {Array.from({ length: Math.min(2, quantity - 1) }, (_, place) => (
          <Avatar key={place} size="mini" src={teamMembers?.[place]?.avatarUrl} />
        ))}
        {quantity > 3 && <Avatar size="mini" src={getImageUrlByGlobal('rest-avatar.png')} />}
      </View>
    </View>
  )
}

const useLook = createLook({
  card: {
    marginTop: 24,
    paddingVertical: 28,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.03)',
  },
  hint: { fontSize: 26, color: '#333', textAlign: 'center', fontVariant: ['tabular-nums'] },
  avatars: { flexDirection: 'row', justifyContent: 'center', gap: 32, marginTop: 24 },
  leader: { alignItems: 'center' },
  tag: {
    marginTop: -16,
    paddingHorizontal: 12,
    borderRadius: 16,
    overflow: 'hidden',
    fontSize: 20,
    color: '#fff',
  },
})
