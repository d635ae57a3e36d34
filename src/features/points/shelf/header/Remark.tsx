/*
 * Draws a remark as tinted text across the strip it belongs to, or nothing when the text is empty
 * or missing.
 */
import { Text } from 'react-native'

import { createLook } from '@/components/look'

/** What the operator says about the chosen filter. */
export function Remark({ text }: { text?: string | null }) {
  const look = useLook()
  return text ? <Text style={look.remark}>{text}</Text> : null
}

const useLook = createLook({
  remark: {
    paddingVertical: 20,
    paddingHorizontal: 32,
    fontSize: 24,
    lineHeight: 36,
    color: '#ff3215',
    backgroundColor: '#fff9f8',
  },
})
