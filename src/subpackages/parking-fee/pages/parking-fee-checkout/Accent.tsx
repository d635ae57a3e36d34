import type { ReactNode } from 'react'
import { Text } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'

/** A figure that stands out of its line. */
export function Accent({ children }: { children?: ReactNode }) {
  const { primary, isSimple } = useThemeTones()
  return <Text style={{ color: isSimple ? primary : '#ab8e66', fontWeight: 500 }}>{children}</Text>
}
