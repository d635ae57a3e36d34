import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { formatPointAmount } from '@/common/pure/prices'
import { createLook } from '@/components/look'
import type { CouponTicket } from '@/features/after-sale/couponTicket'
import { PreviewCoupon } from '@/features/coupons/card/PreviewCoupon'

import { joinAmounts } from './amounts'

/** A bought coupon with the price of one; beside the price stands how many. */
export function CouponTicketCard({ ticket, children }: { ticket: CouponTicket; children: ReactNode }) {
  const look = useLook()
  const { couponRule, title, couponType, consumeRule, couponValue, pictureConfigs, definition } = ticket
  return (
    <PreviewCoupon
      coupon={{
        couponRule: { name: title, ...couponRule, couponType, subsites: [] },
        consumeRule,
        couponValue,
        pictureUrl: pictureConfigs?.[0]?.url,
      }}
      containerStyle={look.card}
      thumbnailStyle={look.thumbnail}
      renderExtra={() => (
        <View style={look.extra}>
          <Text style={look.price}>
            {joinAmounts(definition.excutePrice, formatPointAmount(definition.pointExcutePrice))}
          </Text>
          {children}
        </View>
      )}
    />
  )
}

const useLook = createLook({
  card: { minHeight: 160 },
  thumbnail: { width: 160, minHeight: 160 },
  extra: {
    width: '100%',
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  price: { flexShrink: 1, fontSize: 28, color: '#000000' },
})
