import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'

export function SectionTitle({ icon, children }: { icon?: string; children: string }) {
  const look = useLook()
  return (
    <View style={look.row}>
      {!!icon && <Image source={icon} style={look.icon} />}
      <Text role="heading" style={look.title}>
        {children}
      </Text>
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 24 },
  icon: { width: 40, height: 40 },
  title: { fontSize: 32, fontWeight: '600', color: '#111' },
})
