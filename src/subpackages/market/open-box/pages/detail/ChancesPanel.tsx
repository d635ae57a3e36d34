import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { PartFailure } from '@/components/states/PartFailure'
import type { LotteryTimes } from '@/services/games/lottery'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  chances?: LotteryTimes
  pointAmount?: number
  pointExchange: number
  /** Of counts that could not be loaded. */
  onRetry?: () => void
  onRecords: () => void
}

export function ChancesPanel({ chances, pointAmount, pointExchange, onRetry, onRecords }: Props) {
  const look = useLook()
  const nextStep = chances?.shorts?.[0]
  return (
    <View style={look.panel}>
      <BackgroundImage src={getImageUrlByGlobal('open-box/open-box-bg.png')} resizeMode="stretch" />
      <View style={look.texts}>
        <Text style={look.chances}>
          剩余开盒机会：<Text style={look.count}>{chances?.availableTimes ?? '-'}</Text>次
        </Text>
        {nextStep && (
          <Text style={look.line}>
            邀请{nextStep.shortValue ?? 0}名好友， 可获得{nextStep.extraExchangeValue ?? 0}次开盒机会
          </Text>
        )}
        {pointExchange > 0 && (
          <Text style={look.line}>
            我的积分：{pointAmount ?? '-'}（开盒消耗{pointExchange}积分/次）
          </Text>
        )}
        {onRetry && <PartFailure onRetry={onRetry} />}
      </View>
      <Pressable role="button" style={look.records} onPress={onRecords}>
        <ImagePlus src={getImageUrlByGlobal('open-box/icon-gift.png')} style={look.icon} />
        <Text style={look.line}>中奖记录</Text>
      </Pressable>
    </View>
  )
}

const useLook = createLook({
  panel: { width: 686, padding: 32, gap: 16, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: 8 },
  chances: { fontSize: 32, fontWeight: 700, color: '#333' },
  count: { fontSize: 44, color: '#ff4e5a' },
  line: { fontSize: 24, color: '#7a6650' },
  records: { gap: 8, alignItems: 'center' },
  icon: { width: 72, height: 72 },
})
