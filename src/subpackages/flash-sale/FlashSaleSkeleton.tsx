import { View } from 'react-native'

import { createLook } from '@/components/look'
import { Pulse } from '@/components/states/Pulse'

export function FlashSaleSkeleton() {
  const look = useLook()
  return (
    <Pulse role="progressbar" aria-label="加载中" style={look.skeleton}>
      {[0, 1, 2, 3].map((row) => (
        <View key={row} style={look.item}>
          <View style={look.thumbnail} />
          <View style={look.content}>
            <View style={look.title} />
            <View style={look.title} />
          </View>
        </View>
      ))}
    </Pulse>
  )
}

const useLook = createLook({
  skeleton: { gap: 24, paddingVertical: 24, paddingHorizontal: 32 },
  item: { flexDirection: 'row', gap: 24, padding: 24 },
  thumbnail: { width: 200, height: 200, borderRadius: 16, backgroundColor: '#e8e8e8' },
  content: { flex: 1, gap: 20 },
  title: { height: 26, borderRadius: 4, backgroundColor: '#e8e8e8' },
})
