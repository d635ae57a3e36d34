import { Pressable, Text, View } from 'react-native'

import { getDistance } from '@/common/pure/geo'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { describeDistance } from '@/features/mall/describeDistance'
import { callPhone } from '@/platform/device/dialler'
import { openLocation } from '@/platform/device/map'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import type { Position, Subsite } from '@/store/slices/subsite'

import { RowArrow } from '../RowArrow'
import { SectionTitle } from '../SectionTitle'

interface Props {
  subsite?: Subsite | null
  location?: Position | null
}

/** The mall in which a coupon counts, and how far away it is. */
export function SubsiteInfo({ subsite, location }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  if (!subsite) return null

  const { subsiteName, address, businessTime, picUrl, servicePhone, latitude, longitude } = subsite
  const place =
    latitude && longitude ? { latitude: Number(latitude), longitude: Number(longitude) } : undefined
  const subsiteDistanceText =
    place &&
    location &&
    describeDistance(getDistance(place.latitude, place.longitude, location.lat, location.lon))
  const onLocationClick = () =>
    void (place && openLocation({ ...place, name: subsiteName, address }).catch(requestErrorHandler))

  return (
    <View style={look.block}>
      <SectionTitle title="适用门店" />
      <View style={look.row}>
        <Image source={picUrl} accessibilityLabel="" style={look.picture} />
        <View style={look.texts}>
          <Text style={look.name}>{subsiteName}</Text>
          {!!businessTime && <Text style={look.detail}>营业时间：{businessTime}</Text>}
        </View>
        {!!servicePhone && (
          <Text
            role="button"
            style={[look.call, { color: primary, borderColor: primary }]}
            onPress={() => callPhone(servicePhone).catch(requestErrorHandler)}
          >
            电话
          </Text>
        )}
      </View>
      <Pressable role="button" disabled={!place} style={[look.row, look.place]} onPress={onLocationClick}>
        <View style={look.texts}>
          <Text style={look.address}>{address}</Text>
          {!!subsiteDistanceText && <Text style={look.detail}>{subsiteDistanceText}</Text>}
        </View>
        {place && <RowArrow />}
      </Pressable>
    </View>
  )
}

const useLook = createLook(
  {
    block: { gap: 24, paddingHorizontal: 32, paddingBottom: 32, backgroundColor: '#fff' },
    row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
    picture: { width: 104, height: 104, borderRadius: 12, backgroundColor: '#f6f6f6' },
    texts: { flex: 1, gap: 8 },
    name: { fontSize: 30, fontWeight: 500, color: '#111' },
    detail: { fontSize: 24, color: '#888' },
    call: { paddingHorizontal: 24, borderWidth: 2, borderRadius: 28, fontSize: 24, lineHeight: 52 },
    place: { padding: 24, borderRadius: 12, backgroundColor: 'rgba(0, 0, 0, 0.035)' },
    address: { fontSize: 26, color: '#333' },
  },
  { block: { backgroundColor: 'transparent' } },
)
