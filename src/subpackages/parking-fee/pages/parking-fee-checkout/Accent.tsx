import type { ReactNode } from 'react'
import { Text } from 'react-native'

import { useStore } from '@/store/store'
import { getColorByTheme, isSimplicityTheme } from '@/store/theme'

/** A figure that stands out of its line. */
export function Accent({ children }: { children?: ReactNode }) {
  const color = useStore(() => (isSimplicityTheme() ? getColorByTheme('primary') : '#ab8e66'))
  return <Text style={{ color, fontWeight: 500 }}>{children}</Text>
}
