import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

interface Props {
  title?: string
  subhead?: string
  /** It stands right under the banner, and laps over it. */
  isRadius?: boolean
  children: ReactNode
}

export function Panel({ title, subhead, isRadius, children }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const color = isSimple ? primary : '#999'
  return (
    <View style={[look.panel, isRadius && look.lapping]}>
      {!!title && (
        <View style={look.head}>
          <Text role="heading" style={look.title}>
            {title}
          </Text>
          {!!subhead && <Text style={[look.subhead, { color }]}>{subhead}</Text>}
        </View>
      )}
      {children}
    </View>
  )
}

const useLook = createLook(
  {
    panel: { marginTop: 24, paddingHorizontal: 32, paddingVertical: 18, backgroundColor: '#fff' },
    lapping: { marginTop: -28, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
    head: { flexDirection: 'row', alignItems: 'baseline', gap: 16, paddingVertical: 14 },
    title: { fontSize: 30, fontWeight: 500, color: '#000' },
    subhead: { flexShrink: 1, fontSize: 22 },
  },
  {
    panel: { marginTop: 0, borderTopWidth: 2, borderTopColor: '#000000', backgroundColor: 'transparent' },
    lapping: { marginTop: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  },
)
