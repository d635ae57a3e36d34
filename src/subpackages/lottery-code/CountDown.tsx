import { Fragment } from 'react'
import { Text } from 'react-native'

import { calcRemainingTime } from '@/common/pure/durations'
import { useAskWhenDue } from '@/components/hooks/useAskWhenDue'
import { useDeadline } from '@/components/hooks/useDeadline'
import { createLook } from '@/components/look'

interface Props {
  label: string
  endsAt: number
  /** Loads anew, until there is something else to wait for. */
  onOver: () => unknown
}

const units = [
  ['day', '天'],
  ['hour', '时'],
  ['minute', '分'],
  ['second', '秒'],
] as const

export function CountDown({ label, endsAt, onOver }: Props) {
  const look = useLook()
  const left = calcRemainingTime(useDeadline(endsAt))
  useAskWhenDue([endsAt], onOver)
  return (
    <Text role="timer" style={look.line}>
      {label}
      {units.map(([part, unit]) => (
        <Fragment key={part}>
          <Text style={look.value}> {left[part]} </Text>
          {unit}
        </Fragment>
      ))}
    </Text>
  )
}

const useLook = createLook({
  line: { fontSize: 24, lineHeight: 56, textAlign: 'center', color: '#666' },
  value: { fontSize: 36, fontWeight: 500, fontVariant: ['tabular-nums'], color: '#333' },
})
