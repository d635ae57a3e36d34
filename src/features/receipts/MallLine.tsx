import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

/** The head of a card about a purchase: where it was made. */
export function MallLine({ name, children }: { name?: string | null; children?: ReactNode }) {
  const look = useLook()
  return (
    <View style={look.line}>
      <Image source={getImageUrlByGlobal('store.png')} accessibilityLabel="" style={look.icon} />
      <Text numberOfLines={1} style={look.name}>
        {name}
      </Text>
      {children}
    </View>
  )
}

const useLook = createLook({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 24,
    borderBottomWidth: 1,
    borderColor: '#e3e3e3',
  },
  icon: { width: 30, height: 30 },
  name: { flex: 1, fontSize: 28, fontWeight: 'bold', color: '#000' },
})
