import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

export function CouponsCenterEmptyView() {
  const look = useLook()
  return (
    <View style={look.empty}>
      <ImagePlus src={getImageUrlByGlobal('empty_coupon.png')} style={look.picture} />
      <Text style={look.text}>还没有优惠券</Text>
    </View>
  )
}

const useLook = createLook(
  {
    empty: { flexGrow: 1, alignItems: 'center', paddingTop: 232, backgroundColor: '#f6f6f6' },
    picture: { width: 256, height: 256 },
    text: { marginTop: 32, fontSize: 28, color: '#999999' },
  },
  { empty: { backgroundColor: '#FFFFFF' } },
)
