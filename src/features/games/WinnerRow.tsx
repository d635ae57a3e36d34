import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import type { RewardRecord } from '@/services/games/lottery'

export const ROW_HEIGHT = 100
export const ROWS_IN_SIGHT = 3

export const winnersBox = {
  width: 622,
  height: ROWS_IN_SIGHT * ROW_HEIGHT,
  marginTop: 32,
  alignSelf: 'center',
  borderRadius: 16,
  overflow: 'hidden',
} as const

interface Props {
  winner: RewardRecord
  isTinted: boolean
  /** It repeats a row that a screen reader has met already. */
  isCopy?: boolean
}

export function WinnerRow({ winner, isTinted, isCopy }: Props) {
  const look = useLook()
  return (
    <View aria-hidden={isCopy} style={[look.row, isTinted && look.tinted]}>
      <Text style={look.mobile}>{winner.mobile}</Text>
      <Text numberOfLines={1} style={look.name}>
        {winner.reward?.name}
      </Text>
    </View>
  )
}

const useLook = createLook({
  row: {
    height: ROW_HEIGHT,
    paddingHorizontal: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  tinted: { backgroundColor: 'rgba(255, 59, 48, 0.03)' },
  mobile: { fontSize: 26, color: '#666' },
  name: { maxWidth: 260, fontSize: 26, textAlign: 'right', color: '#333' },
})
