import { Text, View } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'

import { BlindBoxActivityStatus } from '@/common/enums/game'
import { calcRemainingTime } from '@/common/pure/durations'
import { useAskWhenDue } from '@/components/hooks/useAskWhenDue'
import { useDeadline } from '@/components/hooks/useDeadline'
import { createLook } from '@/components/look'
import type { BlindBoxActivityRecord } from '@/services/games/drawGame'

function goalOf({ executeStatus, startTime, endTime }: BlindBoxActivityRecord) {
  if (executeStatus === BlindBoxActivityStatus.NotStarted) return { label: '距开始', time: startTime }
  if (executeStatus === BlindBoxActivityStatus.Started) return { label: '距结束', time: endTime }
  return undefined
}

export function BlindBoxCountDown({
  activity,
  onComplete,
}: {
  activity: BlindBoxActivityRecord
  onComplete: () => unknown
}) {
  const look = useLook()
  const goal = goalOf(activity)
  const { day, hour, minute, second } = calcRemainingTime(useDeadline(goal?.time))
  useAskWhenDue([goal?.time], onComplete)
  if (!goal?.time && activity.executeStatus !== BlindBoxActivityStatus.Complete) return null
  return (
    <View style={look.bar}>
      <Svg width={14} height={14} viewBox="0 0 24 24" fill="none" stroke="#fff" strokeWidth={2}>
        <Circle cx={12} cy={12} r={10} />
        <Path d="M12 6v6l4 2" />
      </Svg>
      <Text style={look.label}>
        {goal ? `${goal.label} ${Number(day) ? `${day}天 ` : ''}${hour}:${minute}:${second}` : '活动已结束'}
      </Text>
    </View>
  )
}

const useLook = createLook({
  bar: {
    marginBottom: 24,
    paddingHorizontal: 28,
    paddingVertical: 10,
    gap: 10,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 32,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  label: { fontSize: 26, fontVariant: ['tabular-nums'], color: '#fff' },
})
