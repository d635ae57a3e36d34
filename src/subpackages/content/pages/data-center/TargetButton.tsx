import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'

import { metricNames, type TargetItem } from './metrics'

interface Props extends TargetItem {
  isSelected: boolean
  onPress: () => void
}

const NEAR_BLACK = '#020003'

export function TargetButton({ type, count, change, isSelected, onPress }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  // On the filled button, the theme's colour could not be read.
  const onFill = isSelected ? (isSimple ? '#000' : '#fff') : undefined
  const changeColor = onFill ?? (change?.ratioStatus === 'up' ? primary : NEAR_BLACK)
  return (
    <ThemeButton
      role="radio"
      aria-checked={isSelected}
      type={isSelected ? 'primary' : 'default'}
      style={look.target}
      onPress={onPress}
    >
      <View style={look.line}>
        <Text numberOfLines={1} style={[look.count, { color: onFill ?? NEAR_BLACK }]}>
          {count}
        </Text>
        {change && (
          <View style={look.change}>
            <View
              role="img"
              aria-label={change.ratioStatus === 'up' ? '上升' : '下降'}
              style={[
                look.triangle,
                change.ratioStatus === 'down' && look.down,
                { borderBottomColor: changeColor },
              ]}
            />
            <Text style={[look.small, { color: changeColor }]}>{change.ratio}</Text>
          </View>
        )}
      </View>
      <View style={look.line}>
        <Text style={[look.name, { color: onFill ?? '#666' }]}>{metricNames[type]}</Text>
        {!!change?.subhead && (
          <Text numberOfLines={1} style={[look.subhead, { color: onFill ?? '#999' }]}>
            {change.subhead}
          </Text>
        )}
      </View>
    </ThemeButton>
  )
}

const useLook = createLook({
  target: { width: 322, minHeight: 128, paddingHorizontal: 20, gap: 6, borderRadius: 16 },
  line: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  count: { flexShrink: 1, fontSize: 36, fontWeight: 600 },
  change: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  triangle: {
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 12,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  down: { transform: [{ rotate: '180deg' }] },
  small: { fontSize: 22 },
  name: { fontSize: 24 },
  subhead: { flexShrink: 1, fontSize: 20 },
})
