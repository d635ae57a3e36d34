import { CouponType } from '@/common/enums/coupon'
import { useLoad } from '@/components/hooks/useLoad'
import type { Id } from '@/services/client'
import { getCouponRuleDetail, getCouponRuleSubsitesMerchant } from '@/services/coupons/coupon'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { useStore } from '@/store/store'

/** The coupon that a product hands out, and the merchants that take it. */
export function useSoldCoupon(id: Id | false | null | undefined) {
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  const coupon = useLoad(!!id && (async () => (await getCouponRuleDetail({ id })).data), [id], '接口错误')

  const type = coupon.data?.couponRule?.couponType
  const query = { subsiteId: String(subsiteId), dimensionType: 'MERCHANT', page: 1, perPage: 10 } as const
  const merchants = useLoad(
    !!id &&
      !!subsiteId &&
      (type === CouponType.Gift || type === CouponType.Cash) &&
      (async () => (await getCouponRuleSubsitesMerchant({ id, ...query })).data?.result),
    [id],
    requestErrorHandler,
  )

  return {
    rule: coupon.data,
    merchantsList: merchants.data ?? [],
    /** Of either. */
    retryCoupon: coupon.failed ? coupon.reload : merchants.failed ? merchants.reload : undefined,
  }
}
