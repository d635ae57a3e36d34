import { Image } from 'expo-image'
import { Pressable, Text, View } from 'react-native'

import { getDistance } from '@/common/pure/geo'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { describeDistance } from '@/features/mall/describeDistance'
import { callPhone } from '@/platform/device/dialler'
import { openLocation } from '@/platform/device/map'
import { showToast } from '@/platform/overlays/toast'
import type { Position, Subsite } from '@/store/slices/subsite'

import { RowArrow } from '../RowArrow'

interface Props {
  subsite?: Subsite | null
  location?: Position | null
}

const tell = ({ message }: Error) => showToast({ title: message })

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
  const serviceContact = () => void callPhone(String(servicePhone)).catch(tell)
  const onLocationClick = () =>
    void (place && openLocation({ ...place, name: subsiteName, address }).catch(tell))

  return (
    <View style={look.block}>
      <Text role="heading" style={look.title}>
        适用门店
      </Text>
      <View style={look.row}>
        <Image source={picUrl} accessibilityLabel="" style={look.picture} />
        <View style={look.texts}>
          <Text style={look.name}>{subsiteName}</Text>
          <Text style={look.detail}>营业时间：{businessTime}</Text>
        </View>
        {!!servicePhone && (
          <Text
            role="button"
            style={[look.call, { color: primary, borderColor: primary }]}
            onPress={serviceContact}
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
    block: { gap: 24, padding: 32, backgroundColor: '#fff' },
    title: { fontSize: 32, fontWeight: 'bold', color: '#111' },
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
