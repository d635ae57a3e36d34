import { Fragment, useState } from 'react'
import { Text, View } from 'react-native'

import { calcRemainingTime } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

interface Props {
  /** Counted from the first drawing: a new `key` starts it again. */
  countDown: { countDown?: number | null; countDownMsg?: string | null }
}

export function ActivityCountDown({ countDown: { countDown: seconds, countDownMsg } }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const [end] = useState(() => Date.now() + (seconds ?? 0) * 1000)
  const { day, hour, minute, second } = calcRemainingTime(useDeadline(end))
  return (
    <View role="timer" style={look.countDown}>
      <Text style={look.text}>{countDownMsg}</Text>
      <View style={look.clock}>
        <Text style={look.text}>{day}天</Text>
        {[hour, minute, second].map((figure, index) => (
          <Fragment key={index}>
            {index > 0 && <Text style={look.text}>:</Text>}
            <Text style={[look.figure, isSimple && { backgroundColor: primary }]}>{figure}</Text>
          </Fragment>
        ))}
      </View>
    </View>
  )
}

const useLook = createLook(
  {
    countDown: { alignItems: 'flex-end', gap: 8 },
    clock: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    text: { fontSize: 24, color: '#fff' },
    figure: {
      minWidth: 40,
      overflow: 'hidden',
      borderRadius: 6,
      backgroundColor: 'rgba(0, 0, 0, 0.28)',
      fontSize: 24,
      lineHeight: 38,
      fontWeight: 600,
      textAlign: 'center',
      color: '#fff',
    },
  },
  { text: { color: '#000' } },
)
