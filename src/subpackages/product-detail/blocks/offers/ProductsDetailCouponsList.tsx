import { ScrollView, Text } from 'react-native'

import { useThrottled } from '@/components/hooks/useThrottled'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { goUseCoupon } from '@/features/coupons/actions/goUseCoupon'
import { ClaimCoupon } from '@/features/coupons/card/ClaimCoupon'

import type { OfferedCoupon } from './useGoodsCoupons'

interface Props {
  coupons: OfferedCoupon[]
  onReceiveCoupon: (coupon: OfferedCoupon) => void
  onClose: () => void
}

/** What the member can claim, and what they hold already. A coupon may be both. */
export function ProductsDetailCouponsList({ coupons, onReceiveCoupon, onClose }: Props) {
  const look = useLook()
  const bindableCoupons = coupons.filter(({ memberReceive }) => memberReceive?.bindable)
  const usableCoupons = coupons.filter(({ memberReceive }) => memberReceive?.bound && !memberReceive.used)
  return (
    <ScrollView nestedScrollEnabled style={look.area} contentContainerStyle={look.list}>
      {bindableCoupons.length > 0 && <Text style={look.title}>可领取优惠券</Text>}
      {drawRows(bindableCoupons, (coupon) => (
        <CouponCard
          key={coupon.couponRule.id}
          coupon={coupon}
          onReceive={() => onReceiveCoupon(coupon)}
          onClose={onClose}
        />
      ))}
      {usableCoupons.length > 0 && (
        <Text style={look.title}>
          已领优惠券<Text style={look.note}>（满足条件后即可用于当前商品）</Text>
        </Text>
      )}
      {drawRows(usableCoupons, (coupon) => (
        <CouponCard key={coupon.couponRule.id} coupon={coupon} onClose={onClose} />
      ))}
    </ScrollView>
  )
}

interface CardProps {
  coupon: OfferedCoupon
  /** Only where it stands among those that can be claimed. */
  onReceive?: () => void
  onClose: () => void
}

function CouponCard({ coupon, onReceive, onClose }: CardProps) {
  const { couponRule, couponValue, consumeRule, consumeEffectivePeriodRule, pictureConfigs, isJustReceived } =
    coupon
  const onUse = useThrottled(() => {
    onClose()
    goUseCoupon(couponRule.id, couponRule.couponType)
  }, 200)
  const button =
    onReceive && !isJustReceived
      ? { text: '立即领取', onPress: onReceive }
      : { text: '去使用', onPress: onUse }
  return (
    <ClaimCoupon
      coupon={{
        couponRule,
        couponValue,
        consumeRule,
        period: consumeEffectivePeriodRule?.period,
        pictureUrl: pictureConfigs?.[0]?.url,
      }}
      watermark={onReceive && isJustReceived ? 'received' : undefined}
      buttons={[{ type: 'primary', ...button }]}
    />
  )
}

const useLook = createLook({
  area: { maxHeight: 624 },
  list: { gap: 20, paddingHorizontal: 32, paddingBottom: 32 },
  title: { marginTop: 12, fontSize: 28, fontWeight: 500, color: '#111' },
  note: { fontSize: 22, fontWeight: 400, color: '#999' },
})
