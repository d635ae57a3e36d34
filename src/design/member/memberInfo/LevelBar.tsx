import { Text, View, type ViewStyle } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import type { LevelUpgrade } from '@/services/member/memberCardLevel'

import { getOwnValue, getUpgradeProgressWidth } from './levelProgress'

interface Props {
  /** Until it is known, the bar is empty. */
  upgrade?: LevelUpgrade
  fill?: ViewStyle
}

/** How far the member is on the way to the next level. */
export function LevelBar({ upgrade, fill }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const width = upgrade ? getUpgradeProgressWidth(upgrade) : 0
  return (
    <View style={look.track}>
      <View style={[look.fill, { backgroundColor: primary }, fill, { width }]} />
    </View>
  )
}

/** "500/1000", and at the highest level only what the member has. */
export function LevelValue({ upgrade }: { upgrade?: LevelUpgrade }) {
  const look = useLook()
  return (
    <Text style={look.value}>
      {getOwnValue(upgrade)}
      {upgrade && !upgrade.currentLevelIsMaxLevel && (
        <Text style={look.threshold}>{`/${upgrade.nextLevelInfo?.experienceValueThreshold ?? 0}`}</Text>
      )}
    </Text>
  )
}

export function LevelLine(props: Props) {
  const look = useLook()
  return (
    <View style={look.line}>
      <LevelBar {...props} />
      <LevelValue upgrade={props.upgrade} />
    </View>
  )
}

const useLook = createLook({
  line: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  track: { flex: 1, height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: '#e3e3e3' },
  fill: { height: '100%', borderRadius: 4 },
  value: { fontSize: 22, lineHeight: 32, color: '#333' },
  threshold: { color: '#999' },
})
