import { Text, View } from 'react-native'

import { DrawStatus } from '@/common/enums/game'
import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import type { LotteryCode } from '@/services/campaigns/lotteryCode'

import { resultOf } from './activityStatus'

interface Props {
  lotteryCodes: LotteryCode[]
  shareAvailableTimes: number
}

/** The member's codes, and an empty place for each that sharing can still bring. */
export function LotteryCodes({ lotteryCodes, shareAvailableTimes }: Props) {
  const look = useLook()
  return (
    <View style={look.block}>
      <Text role="heading" style={look.title}>
        我的抽奖码
      </Text>
      <View style={look.grid}>
        {drawRows(lotteryCodes, (code) => (
          <CodeCell key={code.code} {...code} />
        ))}
        {Array.from({ length: shareAvailableTimes }, (_, index) => (
          <View key={index} style={[look.cell, look.place]}>
            <Text style={look.placeText}>待获取</Text>
          </View>
        ))}
      </View>
    </View>
  )
}

function CodeCell({ code, ...draw }: LotteryCode) {
  const look = useLook()
  const { primary } = useThemeTones()
  const hasWon = draw.drawStatus === DrawStatus.Rewarded
  const hasLost = draw.drawStatus === DrawStatus.NotRewarded
  const result = resultOf(draw)
  const won = { borderColor: primary, backgroundColor: hexToRgba(primary, 0.05) }
  return (
    <View style={[look.cell, (hasWon || hasLost) && look.drawn, hasWon && won]}>
      <Text style={[look.code, hasLost && look.lost, hasWon && { color: primary }]}>{code}</Text>
      {!!result && <Text style={[look.badge, hasWon && { backgroundColor: primary }]}>{result}</Text>}
    </View>
  )
}

const useLook = createLook({
  block: { marginTop: 20, padding: 32, backgroundColor: '#fff' },
  title: { marginBottom: 28, fontSize: 32, fontWeight: 500, color: '#333' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24, columnGap: 22 },
  cell: {
    width: 330,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f6f6f6',
  },
  drawn: { borderWidth: 1, borderColor: '#e3e3e3' },
  place: { borderWidth: 2, borderStyle: 'dotted', borderColor: '#999999', backgroundColor: '#fff' },
  placeText: { fontSize: 24, color: '#999999' },
  code: { fontSize: 30, fontWeight: 500, color: '#333' },
  lost: { color: '#999999' },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 66,
    borderBottomLeftRadius: 12,
    overflow: 'hidden',
    fontSize: 18,
    lineHeight: 28,
    textAlign: 'center',
    color: '#fff',
    backgroundColor: '#d7d7d7',
  },
})
