/*
 * Draws a time as three filled boxes with colons between them. It does not count or format: the
 * parts are printed as given, so leading zeros are up to the caller.
 */
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

interface Props {
  time: { hour: string; minute: string; second: string }
  /** The colour of the boxes, and of the colons between them. */
  fill: string
  digits?: string
}

export function ClockBoxes({ time, fill, digits = '#fff' }: Props) {
  const look = useLook()
  const box = [look.box, { backgroundColor: fill, color: digits }]
  // One element serves in both gaps, which works because it has no state.
  const colon = <Text style={[look.colon, { color: fill }]}>:</Text>
  return (
    <View style={look.clock}>
      <Text style={box}>{time.hour}</Text>
      {colon}
      <Text style={box}>{time.minute}</Text>
      {colon}
      <Text style={box}>{time.second}</Text>
    </View>
  )
}

/**
 * Digits of equal width, together with `minWidth`, keep the boxes from twitching as the seconds
 * change.
 */
const useLook = createLook({
  clock: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  box: {
    minWidth: 36,
    overflow: 'hidden',
    borderRadius: 6,
    fontSize: 22,
    lineHeight: 36,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
  },
  colon: { fontSize: 22, fontWeight: 'bold' },
})
