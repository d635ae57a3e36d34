import { Fragment, useState } from 'react'
import { Text } from 'react-native'

import { calcRemainingTime } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'
import { createLook } from '@/components/look'

interface Props {
  label: string
  /** The milliseconds that were left, by the server's clock, at `loadedAt` by the phone's. */
  remaining: number
  loadedAt: number
  onOver: () => void
}

/** By then the server has turned the activity's status too. */
const GRACE = 1000

const units = [
  ['day', '天'],
  ['hour', '时'],
  ['minute', '分'],
  ['second', '秒'],
] as const

/** Keeps the end that it began with, so that a reload which brings no news leads to no further one. */
export function CountDown({ label, remaining, loadedAt, onOver }: Props) {
  const look = useLook()
  const [{ endsAt, overAt }] = useState(() => ({
    endsAt: loadedAt + remaining,
    overAt: remaining === 0 ? undefined : Math.max(loadedAt + remaining, Date.now()) + GRACE,
  }))
  const left = calcRemainingTime(useDeadline(endsAt))
  useDeadline(overAt, onOver, Number.MAX_SAFE_INTEGER)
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
