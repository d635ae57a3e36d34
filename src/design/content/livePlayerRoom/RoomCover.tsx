import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import type { LiveRoom } from '@/services/content/live'
import { getImageUrlByGlobal } from '@/store/theme'

import { transformEntity } from './rooms'

interface Props {
  room: LiveRoom
  /** In place of the one that all rooms have. */
  picture?: string | null
  style: StyleProp<ViewStyle>
}

/** A room's picture, and when one can watch. */
export function RoomCover({ room, picture, style }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const { statusIcon, statusLabel, titleLabel } = transformEntity(room)
  return (
    <View style={[look.cover, style]}>
      <Image
        source={picture || getImageUrlByGlobal('live_room_default_square.png')}
        style={StyleSheet.absoluteFill}
      />
      <View style={look.chip}>
        <View style={[look.status, { backgroundColor: primary }]}>
          <Image source={statusIcon} style={look.icon} />
          <Text style={look.label}>{statusLabel}</Text>
        </View>
        {titleLabel && (
          <Text numberOfLines={1} style={[look.label, look.time]}>
            {titleLabel}
          </Text>
        )}
      </View>
    </View>
  )
}

const useLook = createLook({
  cover: { borderRadius: 16, overflow: 'hidden' },
  chip: {
    position: 'absolute',
    top: 16,
    left: 16,
    maxWidth: '90%',
    height: 40,
    flexDirection: 'row',
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: 12, paddingRight: 12 },
  icon: { width: 20, height: 20 },
  label: { fontSize: 20, lineHeight: 40, color: '#fff' },
  time: { flexShrink: 1, paddingLeft: 8, paddingRight: 12 },
})
