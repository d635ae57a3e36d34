import { useState } from 'react'
import { Text, View } from 'react-native'

import { calcRemainingTime } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'

export function formatCountdown(milliseconds: number) {
  const { hour, minute, second } = calcRemainingTime(milliseconds, true)
  return hour === '00' && milliseconds >= 1000 ? `${minute}:${second}` : `${hour}:${minute}:${second}`
}

function Countdown({ seconds, onTimeUp }: { seconds: number; onTimeUp: () => void }) {
  const [payBy] = useState(() => Date.now() + seconds * 1000)
  return <Text style={useLook().time}>支付有效时间 {formatCountdown(useDeadline(payBy, onTimeUp))}</Text>
}

interface Props {
  amount: number
  /** Without them there is no count-down, and the time is never up. */
  remainingSeconds?: number | null
  onTimeUp: () => void
}

export function CashierHeader({ amount, remainingSeconds, onTimeUp }: Props) {
  const look = useLook()
  return (
    <View style={look.header}>
      {remainingSeconds != null && <Countdown seconds={remainingSeconds} onTimeUp={onTimeUp} />}
      <Price amount={amount} sign="¥" style={look.amount} yuanStyle={look.yuan} />
    </View>
  )
}

const useLook = createLook({
  header: { alignItems: 'center', gap: 12, paddingTop: 64, paddingBottom: 56 },
  time: { fontSize: 26, color: '#666', fontVariant: ['tabular-nums'] },
  amount: { fontSize: 44, fontWeight: '600', color: '#111' },
  yuan: { fontSize: 76 },
})
