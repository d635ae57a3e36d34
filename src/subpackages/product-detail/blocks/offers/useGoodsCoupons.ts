import { CouponEntryType } from '@/common/enums/coupon'
import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { useThrottled } from '@/components/hooks/useThrottled'
import { loadGoodsCoupons } from '@/features/goods/loadGoodsCoupons'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import type { Id } from '@/services/client'
import { type GoodsCoupon, postBindByCouponRule } from '@/services/coupons/coupon'
import { reportAndTell } from '@/session/reportAndTell'

export interface OfferedCoupon extends GoodsCoupon {
  /** The member has claimed it since the list was loaded. */
  isJustReceived?: boolean
}

/** The coupons that count for some goods, and the claiming of them. */
export function useGoodsCoupons(
  goodsId: Id,
  subsiteId?: Id | null,
  onSensorsTrack?: (buttonName: string) => void,
) {
  const isShown = useIsPageShown()

  const ask = (): Promise<OfferedCoupon[]> => loadGoodsCoupons(goodsId, subsiteId)

  const { data, reload, update } = useLoad(
    // A login on a page above loads them anew, and that page is not to be disturbed.
    () => (isShown ? showLoadingWhile({ title: '加载中' }, ask) : ask()).finally(() => onSensorsTrack?.('')),
    [String(goodsId), subsiteId],
  )

  const claim = useAction(async ({ couponRule: { id, couponType } }: OfferedCoupon) => {
    try {
      const { data: received } = await postBindByCouponRule({
        couponEntryType: CouponEntryType.ProductDetail,
        couponRuleQuantities: [{ couponRuleId: Number(id), couponType, quantity: 1 }],
      })
      if (!received?.length) return
      showToast({ title: '领取成功～' })
      update((coupons) =>
        coupons.map((each) => (each.couponRule.id === id ? { ...each, isJustReceived: true } : each)),
      )
    } catch (error) {
      reportAndTell(error, '服务器开小差了')
    } finally {
      onSensorsTrack?.('领取优惠券')
    }
  })

  return { coupons: data ?? [], loadCouponsData: reload, onReceiveCoupon: useThrottled(claim.run, 2000) }
}
