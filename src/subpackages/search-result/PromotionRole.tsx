import { Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { calcRemainingTime } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import type { FixedPricePromotion } from '@/services/promotions/promotion'

export const getTagName = ({ tagName }: FixedPricePromotion) => tagName || '打包一口价'

const describeRewards = ({ rewardInfos }: FixedPricePromotion) =>
  (rewardInfos ?? [])
    .flatMap(({ rewardValue: price, rewardConditionValue: count }) =>
      price && count ? `${price}元${count}件` : [],
    )
    .join(',')

interface Props {
  tag?: string
  name?: string
  /** Speaks for itself, in place of the tag and the name. */
  fixedPrice?: FixedPricePromotion
}

/** Names the promotion whose goods are listed. */
export function PromotionRole({ fixedPrice, ...given }: Props) {
  const look = useLook()
  const { tag, name } = fixedPrice
    ? { tag: getTagName(fixedPrice), name: describeRewards(fixedPrice) }
    : given
  const { primary: color, isSimple } = useThemeTones()
  if (!tag && !name) return null
  return (
    <View style={look.block}>
      {!!fixedPrice?.pageConfigInfo?.enableCountdown && <CountDown {...fixedPrice} />}
      <View style={look.line}>
        {!!tag && (
          <Text
            numberOfLines={1}
            style={[look.tag, isSimple && { color, backgroundColor: hexToRgba(color, 0.1) }]}
          >
            {tag}
          </Text>
        )}
        <Text numberOfLines={1} style={look.text}>
          {name}
        </Text>
      </View>
    </View>
  )
}

/** To the start, and from then on to the end. */
function CountDown({ startTime, endTime }: FixedPricePromotion) {
  const look = useLook()
  const untilStart = useDeadline(startTime)
  const untilEnd = useDeadline(untilStart > 0 ? undefined : endTime)
  const { hour, minute, second } = calcRemainingTime(untilStart || untilEnd, true)
  return (
    <View role="timer" style={look.line}>
      <Text style={look.text}>{`距活动${untilStart > 0 ? '开始' : '结束'}仅剩`}</Text>
      <Text style={look.number}>{hour}</Text>
      <Text style={look.colon}>:</Text>
      <Text style={look.number}>{minute}</Text>
      <Text style={look.colon}>:</Text>
      <Text style={look.number}>{second}</Text>
    </View>
  )
}

const chip = {
  paddingLeft: 8,
  paddingRight: 8,
  borderRadius: 6,
  overflow: 'hidden',
  fontSize: 22,
  lineHeight: 36,
} as const

const useLook = createLook({
  block: {
    gap: 16,
    padding: 32,
    paddingTop: 24,
    paddingBottom: 24,
    backgroundColor: 'rgba(255, 59, 48, 0.02)',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tag: {
    ...chip,
    flexShrink: 0,
    maxWidth: '50%',
    color: '#ff3b30',
    backgroundColor: 'rgba(255, 59, 48, 0.1)',
  },
  text: { flexShrink: 1, fontSize: 26, color: '#333' },
  number: { ...chip, fontVariant: ['tabular-nums'], color: '#fff', backgroundColor: '#ff3b30' },
  colon: { fontSize: 24, color: '#ff3b30' },
})
