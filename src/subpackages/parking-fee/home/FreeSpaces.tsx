import { Text, View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Swiper } from '@/components/swiper/Swiper'
import { getParkingSpaceFreeNums } from '@/services/parking/carpark'
import { getImageUrlByGlobal } from '@/store/theme'

/** Rolls through the carparks of the mall and their free spaces. */
export function FreeSpaces() {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const { data } = useLoad(async () => (await getParkingSpaceFreeNums()).data)
  if (!data?.length) return null
  return (
    <Swiper vertical autoplay circular interval={3000} style={look.line}>
      {drawRows(data, ({ subsiteCarparkName, freeSpaceNum }, index) => (
        <View key={`${subsiteCarparkName}-${index}`} style={look.carpark}>
          <ImagePlus src={getImageUrlByGlobal('parking-fee/icon_location.png')} style={look.icon} />
          <Text numberOfLines={1} style={[look.text, look.name]}>
            {subsiteCarparkName}
          </Text>
          <ImagePlus src={getImageUrlByGlobal('icon_carpark_free_space.png')} style={look.icon} />
          <Text style={look.text}>剩余车位数</Text>
          <Text style={[look.count, { color }]}>{freeSpaceNum}</Text>
        </View>
      ))}
    </Swiper>
  )
}

const useLook = createLook(
  {
    line: { width: 750, height: 80, backgroundColor: '#fff' },
    carpark: { width: 686, flexDirection: 'row', alignItems: 'center', gap: 8 },
    icon: { width: 32, height: 32 },
    text: { fontSize: 26, color: '#333' },
    name: { flex: 1 },
    count: { fontSize: 32, fontWeight: 600 },
  },
  { line: { backgroundColor: 'transparent' } },
)
