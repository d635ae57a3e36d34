import { Text, View, type ViewProps } from 'react-native'

import { createLook } from '@/components/look'

interface Props extends Pick<ViewProps, 'children' | 'onLayout'> {
  title?: string
  /** Its blocks bring their own margins. */
  isBare?: boolean
}

/** A part of an offer's page, set off from the one above. */
export function Section({ title, isBare, children, onLayout }: Props) {
  const look = useLook()
  return (
    <View style={[look.section, !isBare && look.padded]} onLayout={onLayout}>
      {!!title && (
        <Text role="heading" style={look.title}>
          {title}
        </Text>
      )}
      {children}
    </View>
  )
}

const useLook = createLook(
  {
    section: { marginTop: 20, backgroundColor: '#fff' },
    padded: { padding: 32, gap: 24 },
    title: { fontSize: 32, fontWeight: 'bold', color: '#111' },
  },
  { section: { marginTop: 0, borderTopWidth: 1, borderColor: '#e3e3e3' } },
)
