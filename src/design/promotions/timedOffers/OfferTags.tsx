import { LinearGradient } from 'expo-linear-gradient'
import { Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ProductListLayoutEnum as Layout } from '@/features/goods/card/cardEnums'

import { type OfferPeriod, type OfferWords, useCountDownInfo } from './countDownInfo'

interface Props {
  layout: Layout
  period: OfferPeriod
  words: OfferWords
  /** How many are left, in words. */
  stock?: string
}

const RED = '#ff3b30'
const NO_BREAK = '\u00a0'

/** The kind of offer and, where the card has room for it, its time. The large card has its banner instead. */
export function OfferTags({ layout, period, words, stock }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const color = isSimple ? primary : RED
  const tag = (fill: string) => <Text style={[look.tag, { backgroundColor: fill }]}>{words.tag}</Text>
  const left = !!stock && <Text style={look.stock}>{stock}</Text>

  if (layout === Layout.LineOfThree || layout === Layout.ScrollX)
    return (
      <View style={look.row}>
        {tag(isSimple ? primary : hexToRgba(RED, 0.8))}
        {left}
      </View>
    )
  if (layout === Layout.LineOfTwo)
    return (
      <>
        {left}
        <View style={look.row}>
          {tag(hexToRgba(color, 0.9))}
          <TimeText period={period} words={words} color={color} afterDays={NO_BREAK} />
        </View>
      </>
    )
  if (layout !== Layout.List) return null
  return (
    <View style={[look.row, look.belowName]}>
      <LinearGradient
        colors={[hexToRgba(primary, 0.1), hexToRgba(primary, 0)]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={look.strip}
      >
        {tag(hexToRgba(color, 0.9))}
        <TimeText period={period} words={words} color={color} afterDays=" " />
      </LinearGradient>
      {left}
    </View>
  )
}

function TimeText(props: Pick<Props, 'period' | 'words'> & { color: string; afterDays: string }) {
  const look = useLook()
  const { prefix, suffix, day, hour, minute, second } = useCountDownInfo(props.period, props.words)
  return (
    <Text role="timer" numberOfLines={1} style={[look.time, { color: props.color }]}>
      {[prefix, `${day}天${props.afterDays}${hour}:${minute}:${second}`, suffix].join(NO_BREAK)}
    </Text>
  )
}

const useLook = createLook({
  row: {
    marginTop: 8,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  belowName: { marginTop: 12 },
  strip: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', columnGap: 10, borderRadius: 4 },
  tag: {
    paddingHorizontal: 6,
    overflow: 'hidden',
    borderRadius: 4,
    borderBottomRightRadius: 14,
    fontSize: 19,
    lineHeight: 32,
    color: '#fff',
  },
  time: { flexShrink: 1, fontSize: 19, lineHeight: 32, fontVariant: ['tabular-nums'] },
  stock: { fontSize: 20, lineHeight: 32, color: '#999999' },
})
