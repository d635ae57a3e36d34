import { StyleSheet, Text, View } from 'react-native'

import { calcRemainingTime } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'
import { createLook } from '@/components/look'
import { ClockBoxes } from '@/design/shared/ClockBoxes'

interface Props {
  label?: string
  color: string
  startTime: string
  endTime: string
  hideLine?: boolean
}

export function CouponReceiveCountdown({ label, color, startTime, endTime, hideLine }: Props) {
  const look = useLook()
  const toStart = useDeadline(startTime)
  const toEnd = useDeadline(endTime)
  const time = calcRemainingTime(toStart || toEnd)
  return (
    <View style={[look.strip, !hideLine && styles.line]}>
      <Text numberOfLines={1} style={look.label}>
        {label}
      </Text>
      {toEnd === 0 ? (
        <Text style={look.note}>领取已结束</Text>
      ) : (
        <View role="timer" style={look.time}>
          <Text style={look.note}>{toStart > 0 ? '距开抢' : '距结束'}</Text>
          {time.day !== '0' && <Text style={[look.note, { color }]}>{time.day}天</Text>}
          <ClockBoxes time={time} fill={color} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: '#ededed' },
})

const useLook = createLook({
  strip: {
    minHeight: 72,
    paddingHorizontal: 24,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: '#fff',
  },
  label: { flex: 1, fontSize: 26, fontWeight: 'bold', color: '#000' },
  time: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  note: { fontSize: 22, color: '#999' },
})
