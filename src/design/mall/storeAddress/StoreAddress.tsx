import { Pressable, Text, View } from 'react-native'

import { Area, type AreaStyle } from '@/components/frames/Area'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { callPhone } from '@/platform/device/dialler'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { describeWayTo } from './describeWayTo'

/** Where the current mall is, how far away, and its number to call. */
export default function StoreAddress({ style }: { style?: AreaStyle }) {
  const look = useLook()
  const { entity: subsite, location } = useStore((state) => state.subsite)
  if (!subsite) return null

  const { subsiteName, city, district, address, servicePhone } = subsite
  const place = [city, district, address].filter(Boolean).join('')
  const whereabouts = [describeWayTo(location, subsite), place].filter(Boolean).join(' · ')
  return (
    <Area style={{ paddingLeft: 32, paddingRight: 32, ...style }}>
      <View style={look.container}>
        <View style={look.left}>
          <View style={look.title}>
            <Text style={look.name}>{subsiteName}</Text>
          </View>
          <Text style={look.distance}>{whereabouts}</Text>
        </View>
        {!!servicePhone && (
          <Pressable
            role="button"
            aria-label={`拨打${subsiteName}电话`}
            style={look.right}
            onPress={() => callPhone(servicePhone).catch(requestErrorHandler)}
          >
            <Image source={getImageUrlByGlobal('icon_phone.png')} style={look.phoneIcon} />
            <Text style={look.phone}>电话</Text>
          </Pressable>
        )}
      </View>
    </Area>
  )
}

const useLook = createLook({
  container: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 10 },
  left: { width: '90%', flexShrink: 1 },
  title: { flexDirection: 'row', alignItems: 'center' },
  name: { fontSize: 32, fontWeight: '500', color: '#000' },
  distance: { marginTop: 4, fontSize: 24, lineHeight: 36, fontWeight: 400, color: '#999999' },
  right: { width: 60, alignItems: 'center' },
  phoneIcon: { width: 48, height: 48 },
  phone: { fontSize: 22, color: '#000' },
})
