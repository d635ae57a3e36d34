import { View } from 'react-native'

import { scaled } from '@/platform/window'

const turns = { left: '-45deg', up: '45deg' }

interface Props {
  points: keyof typeof turns
  color?: string
  /** Design pixels. */
  size?: number
}

/** Drawn, since a control of the frame must be there when no picture can be loaded. */
export function Chevron({ points, color = '#000', size = 20 }: Props) {
  const side = scaled(size)
  const line = { borderTopWidth: 2, borderLeftWidth: 2, borderColor: color }
  return <View style={{ width: side, height: side, ...line, transform: [{ rotate: turns[points] }] }} />
}
