import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { getImageUrlByGlobal } from '@/store/theme'

/** A card with its title in a band on its top edge. */
export function ActivityDetailCard({ title, children }: { title: string; children: ReactNode }) {
  const look = useLook()
  return (
    <View>
      <View style={look.band}>
        <BackgroundImage
          src={getImageUrlByGlobal('share-page-activity-content-header.png')}
          resizeMode="stretch"
        />
        <Text role="heading" style={look.title}>
          {title}
        </Text>
      </View>
      <View style={look.card}>{children}</View>
    </View>
  )
}

const useLook = createLook({
  band: { zIndex: 1, width: 420, height: 72, alignSelf: 'center', justifyContent: 'center' },
  title: { fontSize: 30, fontWeight: 600, color: '#7c3a12', textAlign: 'center' },
  card: {
    marginTop: -36,
    marginHorizontal: 24,
    padding: 28,
    paddingTop: 52,
    borderRadius: 24,
    backgroundColor: '#fff',
  },
})
