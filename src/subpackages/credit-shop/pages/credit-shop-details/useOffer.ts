import { useEffect, useRef } from 'react'

import { CouponType } from '@/common/enums/coupon'
import { DefinitionTypeEnum } from '@/common/enums/creditShop'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import type { SubsiteCheck } from '@/features/mall/ActivityChangeSubsiteModal'
import { usePageEvents } from '@/platform/navigation/PageHost'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getCouponRuleDetail, getCouponRuleSubsitesMerchant } from '@/services/coupons/coupon'
import { getCreditProductDetail, getCreditProductsSubsites } from '@/services/points/creditShop'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { useStore } from '@/store/store'

/** The offer that the page's address names, with its coupons and the merchants that take them. */
export function useOffer() {
  const { saleRuleId = '' } = usePageQuery()
  const subsiteId = useStore((state) => state.subsite.entity?.id)

  async function loadOffer() {
    const { data } = await getCreditProductDetail({ saleRuleId })
    return { ...data, opensAt: Date.now() + (data.creditProduct.remainTime ?? 0) * 1000 }
  }

  const offer = useLoad(loadOffer)
  useLoadingIndicator(offer.loading && !offer.data)
  // An exchange changes the stock, and what the member can afford.
  usePageEvents({ show: () => void offer.reload() })

  const { definitionType, couponDefinitionId } = offer.data?.creditProduct ?? {}
  const id = definitionType && couponDefinitionId ? String(couponDefinitionId) : ''
  const coupon = useLoad(!!id && (async () => (await getCouponRuleDetail({ id })).data), [id], '接口错误')
  const rule = coupon.data
  const couponType = rule?.couponRule?.couponType
  const merchantQuery = {
    id,
    subsiteId: String(subsiteId),
    dimensionType: 'MERCHANT',
    page: 1,
    perPage: 10,
  } as const
  const merchants = useLoad(
    (couponType === CouponType.Gift || couponType === CouponType.Cash) &&
      (async () => (await getCouponRuleSubsitesMerchant(merchantQuery)).data?.result),
    [id],
    requestErrorHandler,
  )
  const coupons = definitionType === DefinitionTypeEnum.CouponPackage ? rule?.ruleItems : rule && [rule]

  return {
    offer,
    couponPackageItems: coupons ?? [],
    merchantsList: merchants.data ?? [],
    /** Of these two. */
    retryCoupon: coupon.failed ? coupon.reload : merchants.failed ? merchants.reload : undefined,
  }
}

/** Offers the malls of the offer to a member who is in another one. */
export function useOfferSubsiteCheck() {
  const { saleRuleId = '', subsiteId } = usePageQuery()
  const subsiteCheck = useRef<SubsiteCheck>(null)
  const { data: subsiteIds } = useLoad(
    async () =>
      subsiteId
        ? [Number(subsiteId)]
        : ((await getCreditProductsSubsites(saleRuleId)).data ?? []).map(({ id }) => id),
    [],
    undefined,
    { keep: true },
  )
  useEffect(() => {
    if (!subsiteIds) return
    subsiteCheck.current?.checkSubsite({
      subsiteIds,
      subsiteTitle: '当前活动不适用您所在的门店',
      subsiteSubTitle: subsiteId && '可点击门店名称前往',
    })
  }, [subsiteIds, subsiteId])
  return subsiteCheck
}
