import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import type { CouponEntity } from '@/services/coupons/coupon'

import { getCouponLabel } from './couponProgress'

/** Names the coupon whose goods are listed. */
export function SearchResultCouponNotice({ coupon }: { coupon?: CouponEntity }) {
  const look = useLook()
  if (!coupon?.couponRule) return null
  return (
    <View style={look.notice}>
      <Text style={look.text}>{`限时促销：以下商品可使用${getCouponLabel(coupon)}券`}</Text>
    </View>
  )
}

const useLook = createLook({
  notice: {
    minHeight: 100,
    justifyContent: 'center',
    paddingLeft: 32,
    paddingRight: 32,
    backgroundColor: '#f6f6f6',
  },
  text: { fontSize: 26, color: '#666' },
})
