import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'

import type { MenuEntry } from './settings'

interface Props {
  entry: MenuEntry
  /** How many orders wait there; none is not told. */
  count: number
  onPress: () => void
}

/** The way to the orders in one state. */
export function OrderManagementItem({ entry: { name, picture }, count, onPress }: Props) {
  const look = useLook()
  return (
    <Pressable
      role="link"
      aria-label={count > 0 ? `${name} ${count}` : name}
      style={look.item}
      onPress={onPress}
    >
      <View>
        <Image source={picture} tintColor="#000" contentFit="contain" style={look.icon} />
        {count > 0 && (
          <View style={look.badge}>
            <Text allowFontScaling={false} style={look.count}>
              {count}
            </Text>
          </View>
        )}
      </View>
      <Text numberOfLines={1} style={look.name}>
        {name}
      </Text>
    </Pressable>
  )
}

const useLook = createLook({
  // Slightly less than a fifth: on phones, five whole fifths are wider than the row.
  item: { width: '19.99%', alignItems: 'center', gap: 8, paddingVertical: 24 },
  icon: { width: 64, height: 64 },
  badge: {
    position: 'absolute',
    top: -8,
    left: 40,
    minWidth: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 16,
    backgroundColor: '#e64340',
  },
  count: { fontSize: 20, color: '#fff' },
  name: { maxWidth: '100%', fontSize: 24, lineHeight: 34, color: '#333' },
})
