import { Animated, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { secondToDate } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useRounds } from '@/components/hooks/useRounds'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

const SPIN_TIME = 5000

const rings = [
  { isVertical: false, range: [-8, -3], duration: 4000 },
  { isVertical: true, range: [-8, -3], duration: 3000 },
  { isVertical: false, range: [3, 8], duration: 4500 },
  { isVertical: true, range: [3, 8], duration: 3500 },
]

/** The time that is left to drive out. It goes when that is over. */
export function LeavingCountdown({ leaveBy }: { leaveBy: number }) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const left = useDeadline(leaveBy)
  if (!left) return null
  return (
    <View role="timer" style={[look.badge, { boxShadow: `0 8px 17px ${hexToRgba(color, 0.15)}` }]}>
      <Disc color={color} />
      <View style={look.face}>
        <Text style={[look.time, { color }]}>{secondToDate(left / 1000, ':')}</Text>
        <Text style={look.caption}>离场倒计时</Text>
      </View>
    </View>
  )
}

function Disc({ color }: { color: string }) {
  const look = useLook()
  const rotate = useRounds(SPIN_TIME).interpolate({ inputRange: [0, 1], outputRange: ['360deg', '0deg'] })
  return (
    <Animated.View style={[look.round, { backgroundColor: color, transform: [{ rotate }] }]}>
      {rings.map((ring, index) => (
        <Ring key={index} {...ring} color={color} />
      ))}
    </Animated.View>
  )
}

function Ring({
  isVertical,
  range: [from = 0, to = 0],
  duration,
  color,
}: (typeof rings)[number] & { color: string }) {
  const look = useLook()
  const shift = useRounds(duration * 2).interpolate({ inputRange: [0, 0.5, 1], outputRange: [to, from, to] })
  const transform = [isVertical ? { translateY: shift } : { translateX: shift }]
  return <Animated.View style={[look.round, look.ring, { borderColor: color, transform }]} />
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const

const useLook = createLook({
  badge: { ...centred, alignSelf: 'center', width: 280, height: 280, marginBottom: 64, borderRadius: 140 },
  round: { position: 'absolute', width: 280, height: 280, borderRadius: 140 },
  ring: { borderWidth: 20, opacity: 0.5, mixBlendMode: 'lighten' },
  face: { ...centred, width: 256, height: 256, borderRadius: 128, backgroundColor: '#fff' },
  time: { fontSize: 44, fontWeight: 600, fontVariant: ['tabular-nums'] },
  caption: { marginTop: 4, fontSize: 24, color: '#888' },
})
