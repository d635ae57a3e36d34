import { type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { channelNames } from '@/features/coupons/channelNames'
import { getImageUrlByGlobal } from '@/store/theme'

import { SectionTitle } from '../SectionTitle'
import type { CouponPurchaseData } from './couponPurchaseData'

function listNotes({ period, available, unavailable, channel, describe }: CouponPurchaseData) {
  const channelName = channel && channelNames[channel]
  return [
    { label: '有效期', icon: 'coupon/coupan-data.png', text: period },
    { label: '使用时间', icon: 'coupon/coupan-time.png', text: available?.join('\n') },
    { label: '不可使用日期', icon: 'coupon/coupan-unavailable.png', text: unavailable?.join('\n') },
    {
      label: '核销渠道',
      icon: 'coupon/coupon-chanel.png',
      text: channelName && `本券适用于${channelName}使用`,
    },
    { label: '使用须知', icon: 'coupon/coupon-rule.png', text: describe },
  ].filter(({ text }) => text)
}

interface Props {
  title?: string
  couponPurchaseData: CouponPurchaseData
  style?: StyleProp<ViewStyle>
}

/** When, where and how a coupon can be used. */
export function CouponPurchase({ title = '购买须知', couponPurchaseData, style }: Props) {
  const look = useLook()
  return (
    <View id="coupon-purchase" style={[look.block, style]}>
      <SectionTitle title={title} />
      {listNotes(couponPurchaseData).map(({ label, icon, text }) => (
        <View key={label} style={look.note}>
          <Image source={getImageUrlByGlobal(icon)} accessibilityLabel="" style={look.icon} />
          <View style={look.texts}>
            <Text style={look.label}>{label}</Text>
            <Text style={look.text}>{text}</Text>
          </View>
        </View>
      ))}
    </View>
  )
}

const useLook = createLook(
  {
    block: { gap: 28, paddingHorizontal: 32, paddingBottom: 32, backgroundColor: '#fff' },
    note: { flexDirection: 'row', gap: 12 },
    icon: { width: 32, height: 32, marginTop: 4 },
    texts: { flex: 1, gap: 6 },
    label: { fontSize: 28, lineHeight: 40, color: '#111' },
    text: { fontSize: 26, lineHeight: 40, color: '#666' },
  },
  { block: { backgroundColor: 'transparent' } },
)
