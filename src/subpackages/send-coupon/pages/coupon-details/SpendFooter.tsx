import { ConsumeChannel, CouponDataStatus } from '@/common/enums/coupon'
import { useThrottled } from '@/components/hooks/useThrottled'
import { goUseCoupon } from '@/features/coupons/actions/goUseCoupon'
import { isSpentByCode } from '@/features/coupons/actions/isSpentByCode'
import { showCouponQRCode } from '@/features/coupons/actions/showCouponQRCode'
import { tellTopPage } from '@/platform/navigation/backParams'

import { FooterButton } from './FooterButton'
import type { ShownCoupon } from './loadCoupon'

/** Under the member's own coupons. A single one for the shops needs none: its code is on the page. */
export function SpendFooter({ detail: { couponRule }, group, orderCoupon }: ShownCoupon) {
  const spend = useThrottled(() => {
    if (!isSpentByCode(couponRule)) return goUseCoupon(couponRule.id, couponRule.couponType)
    showCouponQRCode({
      couponName: couponRule.name,
      showCouponNo: true,
      couponNo: orderCoupon?.couponData.couponNo,
      couponInfos: group?.map(({ id, couponNo }) => ({ couponId: id, couponNo })) ?? [],
      onCloseRefresh: tellTopPage,
    })
  })
  const canSpend = group
    ? group.length > 0
    : orderCoupon?.couponData.status === CouponDataStatus.Enabled &&
      couponRule.consumeChannel !== ConsumeChannel.Offline
  return canSpend ? <FooterButton onPress={spend}>立即使用</FooterButton> : null
}
