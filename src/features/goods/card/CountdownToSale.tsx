import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, Text } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { formatSeconds } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

import { ProductListLayoutEnum as Layout } from './cardEnums'

interface Props {
  salesStartTime?: string | null
  salesEndTime?: string | null
  cardLayout: Layout
}

/** A strip stands among the texts of a card. In the other layouts a bar lies over the foot of its picture. */
export const isCountdownStrip = (layout: Layout) => layout === Layout.List || layout === Layout.LineOfTwo

/** `primary` only in the simplicity look. */
function groundOf(layout: Layout, primary?: string | false): [string, string] {
  const color = primary || '#ff3b30'
  if (!primary && !isCountdownStrip(layout)) return ['rgba(255, 231, 230, 1)', 'rgba(255, 231, 230, 1)']
  return [hexToRgba(color, 0.1), hexToRgba(color, layout === Layout.Card ? 0.1 : 0)]
}

/** The time until goods go on sale, and then until their sale ends. */
export function CountdownToSale({ salesStartTime, salesEndTime, cardLayout }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const toStart = useDeadline(salesStartTime)
  const toEnd = useDeadline(toStart ? undefined : salesEndTime)
  if (!toStart && !toEnd) return null

  const { days, hours, minutes, seconds } = formatSeconds((toStart || toEnd) / 1000)
  return (
    <LinearGradient
      colors={groundOf(cardLayout, isSimple && primary)}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[
        isCountdownStrip(cardLayout) ? styles.strip : styles.bar,
        cardLayout === Layout.LineOfTwo && styles.lower,
      ]}
    >
      <Text
        style={[
          styles.clock,
          cardLayout === Layout.Card ? look.large : look.small,
          { color: isSimple ? primary : 'red' },
        ]}
      >
        {`${toStart ? '距开售' : '距结束'} ${days ? `${days}天 ` : ''}${hours}:${minutes}:${seconds}`}
      </Text>
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  strip: { paddingVertical: 2, paddingHorizontal: 5 },
  lower: { marginTop: 5 },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 44,
    paddingHorizontal: 16,
    justifyContent: 'center',
  },
  clock: { fontVariant: ['tabular-nums'] },
})

const useLook = createLook({ large: { fontSize: 24 }, small: { fontSize: 20 } })
