import type { ReactNode } from 'react'
import { View } from 'react-native'

import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'

/** The buttons at the foot of a page or sheet, side by side and equally wide. */
export function ButtonBar({ children }: { children: ReactNode }) {
  const look = useLook()
  return (
    <SafeAreaFooter style={look.bar}>
      <View style={look.buttons}>{children}</View>
    </SafeAreaFooter>
  )
}

interface Props {
  children: string
  type?: 'primary' | 'default'
  /** It looks as if it could not be tapped. */
  dimmed?: boolean
  onPress: () => void
}

export function BarButton({ dimmed, ...button }: Props) {
  const look = useLook()
  return <ThemeButton {...button} style={[look.button, dimmed && look.dimmed]} />
}

const useLook = createLook({
  bar: { boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.05)' },
  buttons: { flexDirection: 'row', gap: 24, paddingHorizontal: 32, paddingVertical: 16 },
  button: { flex: 1, minHeight: 84 },
  dimmed: { opacity: 0.5 },
})
