import { type StyleProp, Text, type TextStyle } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { calcRemainingTime } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

import type { TimedOrder } from './orderStanding'

interface Props {
  order: TimedOrder
  style?: StyleProp<TextStyle>
}

/** How many make the order's group. */
export function GroupTag({ order: { groupBuyingInfo: group }, style }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  if (!group?.groupBuyingRule) return null
  return (
    <Text style={[look.tag, { color, backgroundColor: hexToRgba(color, 0.1) }, style]}>
      {`${group.groupBuyingRule.quantity}人团`}
    </Text>
  )
}

/** What an open group still lacks, and how long it can wait. */
export function GroupCountDown({ order: { groupBuyingInfo: group, groupEndsAt }, style }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const { day, hour, minute, second } = calcRemainingTime(useDeadline(groupEndsAt))
  if (!group?.groupBuyingRule) return null
  return (
    <Text style={[look.hint, style]}>
      还差<Text style={{ color }}>{group.groupBuyingRule.quantity - group.memberNumber}</Text>人成团，剩余
      <Text style={{ color }}>{`${day === '0' ? '' : `${day}天 `}${hour}:${minute}:${second}`}</Text>
    </Text>
  )
}

const useLook = createLook({
  tag: { alignSelf: 'flex-start', paddingHorizontal: 12, paddingVertical: 4, borderRadius: 6, fontSize: 22 },
  hint: { fontSize: 26, color: '#666666', fontVariant: ['tabular-nums'] },
})
