import type { ReactNode } from 'react'
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { createLook } from '@/components/look'

/** Rows of chips, as many as they need. */
export function Chips({ children }: { children: ReactNode }) {
  const look = useLook()
  return <View style={look.chips}>{children}</View>
}

interface Props {
  label: string
  style?: StyleProp<ViewStyle>
  onPress: () => void
}

export function Chip({ label, style, onPress }: Props) {
  const look = useLook()
  return (
    <Pressable role="button" hitSlop={6} style={[look.chip, style]} onPress={onPress}>
      <Text numberOfLines={1} style={look.label}>
        {label}
      </Text>
    </Pressable>
  )
}

const useLook = createLook({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 16,
    paddingLeft: 32,
    paddingRight: 32,
    paddingBottom: 16,
  },
  chip: {
    maxWidth: '100%',
    height: 64,
    justifyContent: 'center',
    paddingLeft: 32,
    paddingRight: 32,
    borderRadius: 32,
    backgroundColor: '#f6f6f6',
  },
  label: { fontSize: 24, color: '#000' },
})
