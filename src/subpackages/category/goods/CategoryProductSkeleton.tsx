import { View } from 'react-native'

import { createLook } from '@/components/look'

export function CategoryProductSkeleton() {
  const look = useLook()
  return (
    <View role="progressbar" aria-label="加载中">
      {[1, 2, 3, 4].map((row) => (
        <View key={row} style={look.item}>
          <View style={look.thumb} />
          <View style={look.content}>
            <View style={look.title} />
            <View style={look.bottom}>
              <View style={look.price} />
              <View style={look.icon} />
            </View>
          </View>
        </View>
      ))}
    </View>
  )
}

const backgroundColor = '#f6f6f6'

const useLook = createLook({
  item: { flexDirection: 'row', gap: 20, padding: 24, backgroundColor: '#fff' },
  thumb: { width: 160, height: 160, borderRadius: 12, backgroundColor },
  content: { flex: 1, justifyContent: 'space-between' },
  title: { height: 32, backgroundColor },
  bottom: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  price: { width: 120, height: 32, backgroundColor },
  icon: { width: 44, height: 44, borderRadius: 22, backgroundColor },
})
