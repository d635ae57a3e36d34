import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

export function ParkingExplains({ text }: { text?: string | null }) {
  const look = useLook()
  if (!text) return null
  return (
    <View style={look.block}>
      <Text role="heading" style={look.title}>
        停车说明
      </Text>
      {text.split('\n').map((line, index) => (
        <Text key={index} style={look.line}>
          {line}
        </Text>
      ))}
    </View>
  )
}

const useLook = createLook({
  block: { gap: 10, paddingTop: 40, paddingHorizontal: 32 },
  title: { marginBottom: 6, fontSize: 30, fontWeight: 600, color: '#000' },
  line: { fontSize: 24, lineHeight: 38, color: '#777' },
})
