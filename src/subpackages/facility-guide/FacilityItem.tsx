import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { openShopOnMap } from '@/features/merchants/openShopOnMap'
import type { Facility } from '@/services/merchants/facility'
import { getImageUrlByGlobal } from '@/store/theme'

export function FacilityItem({ facility }: { facility: Facility }) {
  const look = useLook()
  const { name, subsiteFloorName, floorPosition, positionDescribe, showPicturePath, sid } = facility
  return (
    <View style={look.card}>
      <Cover src={showPicturePath} style={look.picture} />
      <View style={look.header}>
        <Text numberOfLines={1} style={look.name}>
          {name}
        </Text>
        <Text style={look.note}>{[subsiteFloorName, floorPosition].filter(Boolean).join('-')}</Text>
        {!!sid && (
          <Pressable
            role="button"
            aria-label={`导航到${name ?? ''}`}
            hitSlop={12}
            onPress={() => openShopOnMap(sid)}
          >
            <ImagePlus src={getImageUrlByGlobal('Icon／Navigation@2x.png')} style={look.icon} />
          </Pressable>
        )}
      </View>
      {!!positionDescribe && (
        <Text numberOfLines={1} style={look.note}>
          {positionDescribe}
        </Text>
      )}
    </View>
  )
}

const useLook = createLook({
  card: { paddingTop: 32, paddingHorizontal: 32 },
  picture: { height: 260, borderRadius: 16, backgroundColor: '#f6f6f6' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 16, marginBottom: 6 },
  name: { flex: 1, fontSize: 30, fontWeight: 500, color: '#000' },
  note: { fontSize: 24, color: '#999' },
  icon: { width: 40, height: 40 },
})
