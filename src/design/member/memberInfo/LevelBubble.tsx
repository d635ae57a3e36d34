import { LinearGradient } from 'expo-linear-gradient'
import { Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Linked } from '@/design/shared/Linked'
import type { LevelUpgrade } from '@/services/member/memberCardLevel'
import { useStore } from '@/store/store'

import { describeUpgrade, getBubblePlace } from './levelProgress'
import type { Card } from './settings'

/** Level names are cut, so that the bar between them stays long enough. */
const shorten = (name?: string | null) => name?.slice(0, 5)

/** The way from this level to the next, with a bubble where the member stands. */
export function LevelBubble({ card, upgrade }: { card: Card; upgrade: LevelUpgrade }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const levelName = useStore((state) => state.memberCard.entity?.cardLevelName)
  const { style, templateThree } = card.progress ?? {}
  const color = String(style?.backgroundColor ?? primary)
  const place = getBubblePlace(upgrade)
  const text = describeUpgrade(upgrade, templateThree)
  return (
    <View style={look.row}>
      <Text style={look.level}>{shorten(levelName)}</Text>
      <View style={look.way}>
        {/* It leans to the left the more, the further right it stands, and so stays above the bar. */}
        <View style={[look.place, { left: `${place}%`, transform: [{ translateX: `${-place}%` }] }]}>
          <Linked operator={card.operator} label={text} style={[look.bubble, { backgroundColor: color }]}>
            <Text numberOfLines={1} style={look.text}>{`${text} >`}</Text>
          </Linked>
        </View>
        <View style={look.arrowWay}>
          <View style={[look.arrow, { left: `${place}%`, borderTopColor: color }]} />
        </View>
        <View style={look.track}>
          <LinearGradient
            colors={[hexToRgba(color, 0.3), color]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={[look.fill, { width: `${place}%` }]}
          />
        </View>
      </View>
      <Text style={look.level}>{shorten(upgrade.nextLevelInfo?.levelName)}</Text>
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 16, paddingHorizontal: 32, paddingVertical: 24 },
  level: { fontSize: 24, lineHeight: 34, color: '#666' },
  way: { flex: 1, height: 82 },
  place: { position: 'absolute', top: 0 },
  bubble: { height: 44, justifyContent: 'center', paddingHorizontal: 20, borderRadius: 22 },
  text: { fontSize: 22, color: '#fff' },
  // Between the round ends of the bubble.
  arrowWay: { position: 'absolute', top: 44, left: 24, right: 24 },
  arrow: {
    position: 'absolute',
    marginLeft: -8,
    borderWidth: 8,
    borderBottomWidth: 0,
    borderColor: 'transparent',
  },
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 11,
    height: 12,
    borderRadius: 6,
    backgroundColor: '#e3e3e3',
  },
  fill: { height: '100%', borderRadius: 6 },
})
