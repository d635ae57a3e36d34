import { CouponRuleSource } from '@/common/enums/coupon'
import { useThrottled } from '@/components/hooks/useThrottled'
import { goUseCoupon } from '@/features/coupons/actions/goUseCoupon'
import { isSpentByCode } from '@/features/coupons/actions/isSpentByCode'
import { showCouponQRCode } from '@/features/coupons/actions/showCouponQRCode'
import { UseCoupon } from '@/features/coupons/card/UseCoupon'
import { couponDetailsUrl } from '@/features/coupons/couponDetailsUrl'
import { appRouter } from '@/platform/navigation/appRouter'
import type { CouponGroup } from '@/services/coupons/memberCoupon'

interface Props {
  group: CouponGroup
  onUse: () => void
  /** The member has shown the codes, so some may be spent. */
  onCloseRefresh: () => void
}

export function GroupCard({ group, onUse, onCloseRefresh }: Props) {
  const { couponRule, pictureConfigs } = group
  const coupons = group.coupons ?? []
  const qrcodeConfig = {
    couponInfos: coupons.map(({ id, couponNo }) => ({ couponId: id, couponNo })),
    couponName: couponRule.name,
    couponRuleSource: CouponRuleSource.Online,
    showCouponNo: true,
    onCloseRefresh,
  }
  const goUse = useThrottled(() => goUseCoupon(couponRule.id, couponRule.couponType), 200)

  function spend() {
    if (isSpentByCode(couponRule)) showCouponQRCode(qrcodeConfig)
    else goUse()
    onUse()
  }

  return (
    <UseCoupon
      coupon={{ ...group, pictureUrl: pictureConfigs?.[0]?.url, period: coupons[0]?.period, qrcodeConfig }}
      buttons={[
        { text: '去使用', type: 'primary', 'aria-label': `去使用 ${couponRule.name ?? ''}`, onPress: spend },
      ]}
      onClick={() =>
        appRouter.navigateTo({
          url: couponDetailsUrl({ couponRuleId: couponRule.id, couponsId: coupons[0]?.id }),
        })
      }
    />
  )
}
