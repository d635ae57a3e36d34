import { Pressable, Text } from 'react-native'

import { getPx } from '@/common/pure/layout'
import { createLook } from '@/components/look'

interface Props {
  label: string
  side?: 'left' | 'right'
  /** From the top of its parent, in design pixels. */
  top: number
  onPress: () => unknown
}

/** A narrow tab at the edge of a game, whose characters stand one above the other. */
export function SideTab({ label, side = 'right', top, onPress }: Props) {
  const look = useLook()
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={8}
      style={[look.tab, look[side], { top: getPx(top) }]}
      onPress={() => void onPress()}
    >
      <Text style={look.label}>{[...label].join('\n')}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  tab: { position: 'absolute', zIndex: 1, padding: 16, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  left: { left: 0, borderTopRightRadius: 20, borderBottomRightRadius: 20 },
  right: { right: 0, borderTopLeftRadius: 20, borderBottomLeftRadius: 20 },
  label: { fontSize: 24, lineHeight: 30, color: '#fff' },
})
