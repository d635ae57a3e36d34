import { ScrollView, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { getPx } from '@/common/pure/layout'
import { createLook } from '@/components/look'

import { FIRST_STEP_WIDTH, type InviteStep, progressOf, STEP_WIDTH } from './openBoxRules'

interface Props {
  steps: InviteStep[]
  /** Missing until it is known. */
  inviteCount?: number
  themeColor: string
}

/** The steps that the help of friends leads along. Each has its mark at the right end of its stretch. */
export function StepBar({ steps, inviteCount, themeColor }: Props) {
  const look = useLook()
  const { reachedCount, currentIndex, partialWidth, shownCount } = progressOf(steps, inviteCount ?? 0)
  const fill = (opacity: number) => ({ backgroundColor: hexToRgba(themeColor, opacity) })
  return (
    <View style={look.bar}>
      <View style={look.way}>
        <View style={look.range}>
          <View style={[look.rangeFill, fill(0.5), { width: `${(100 * reachedCount) / steps.length}%` }]} />
        </View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {steps.map(({ consumeValue, exchangeValue }, index) => (
            <View key={index} style={[look.step, index === 0 && look.firstStep]}>
              <View style={[look.line, fill((inviteCount ?? 0) >= consumeValue ? 0.8 : 0.1)]} />
              {index === currentIndex && partialWidth > 0 && (
                <View
                  style={[
                    look.partial,
                    fill(0.8),
                    { width: getPx(partialWidth), right: getPx(2 - partialWidth) },
                  ]}
                />
              )}
              <View style={look.mark}>
                <Text style={[look.chip, fill(1)]}>{exchangeValue}次</Text>
                <View style={[look.dot, fill(1)]} />
                <Text numberOfLines={1} style={look.condition}>
                  邀请{consumeValue}人
                </Text>
              </View>
            </View>
          ))}
          <View style={look.spacer} />
        </ScrollView>
      </View>
      <Text style={look.invited}>
        已邀请
        <Text style={[look.count, { color: themeColor }]}>
          {inviteCount === undefined ? '-' : shownCount}
        </Text>
        人
      </Text>
    </View>
  )
}

const useLook = createLook({
  bar: { marginTop: 24, gap: 24, flexDirection: 'row', alignItems: 'center' },
  way: { flex: 1, gap: 20 },
  range: { height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: '#ff4e5a' },
  rangeFill: { height: 6 },
  step: { width: STEP_WIDTH, height: 124 },
  firstStep: { width: FIRST_STEP_WIDTH },
  line: { height: 8, marginTop: 54 },
  partial: { position: 'absolute', top: 54, height: 8 },
  mark: { position: 'absolute', top: 0, right: -STEP_WIDTH / 2, width: STEP_WIDTH, alignItems: 'center' },
  chip: {
    paddingHorizontal: 14,
    borderRadius: 18,
    overflow: 'hidden',
    fontSize: 22,
    lineHeight: 36,
    color: '#fff',
  },
  dot: { position: 'absolute', top: 48, width: 20, height: 20, borderRadius: 10 },
  condition: { position: 'absolute', top: 78, fontSize: 20, color: '#7a6650' },
  spacer: { width: STEP_WIDTH / 2 },
  invited: { fontSize: 24, color: '#7a6650' },
  count: { fontSize: 36, fontWeight: 700 },
})
