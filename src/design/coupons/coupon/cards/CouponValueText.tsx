import { Text } from 'react-native'

import { scaled, useWindow } from '@/platform/window'

interface Props {
  /** Prefix, value and suffix. */
  parts: (string | undefined)[]
  color: string
  /** In design pixels: of a number, and of words in its place. */
  size?: number
  wordSize?: number
}

export function CouponValueText({ parts: [prefix, value, suffix], color, size = 60, wordSize = 40 }: Props) {
  const { width } = useWindow()
  if (!value) return null
  const isNumber = !!prefix || !!suffix
  // A long number shrinks, since a cut one would tell another value.
  const fontSize = isNumber ? size * Math.min(1, 4 / value.length) : wordSize
  return (
    <Text style={{ color, fontSize: scaled(24, width), textAlign: 'center' }}>
      {prefix}
      <Text style={{ fontSize: scaled(fontSize, width), fontWeight: 'bold' }}>{value}</Text>
      {suffix}
    </Text>
  )
}
