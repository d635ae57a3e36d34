import { useEffect, useRef } from 'react'

import { CreditProductExecuteStatusEnum as Status, DefinitionTypeEnum } from '@/common/enums/creditShop'
import { useAskWhenDue } from '@/components/hooks/useAskWhenDue'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { useSoldCoupon } from '@/features/goods/couponProduct/useSoldCoupon'
import type { SubsiteCheck } from '@/features/mall/ActivityChangeSubsiteModal'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { getCreditProductDetail, getCreditProductsSubsites } from '@/services/points/creditShop'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/credit-shop/pages/credit-shop-details/index': { saleRuleId?: Id | null; subsiteId?: Id }
  }
}

/** The offer that the page's address names, with its coupons and the merchants that take them. */
export function useOffer() {
  const { saleRuleId = '' } = usePageQuery<'/subpackages/credit-shop/pages/credit-shop-details/index'>()

  async function loadOffer() {
    const { data } = await getCreditProductDetail({ saleRuleId })
    return { ...data, opensAt: Date.now() + (data.creditProduct.remainTime ?? 0) * 1000 }
  }

  // An exchange changes the stock, and what the member can afford.
  const offer = useLoadOnShow(loadOffer)
  useLoadingIndicator(offer.loading && !offer.data)
  const { creditProduct, executeStatus, opensAt } = offer.data ?? {}
  const isOpen = executeStatus === Status.Started || executeStatus === Status.Complete
  useAskWhenDue([!isOpen && creditProduct?.remainTime != null && opensAt], offer.reload)

  const { definitionType, couponDefinitionId } = creditProduct ?? {}
  const id = definitionType && couponDefinitionId ? String(couponDefinitionId) : ''
  const { rule, ...sold } = useSoldCoupon(id)
  const coupons = definitionType === DefinitionTypeEnum.CouponPackage ? rule?.ruleItems : rule && [rule]

  return { offer, couponPackageItems: coupons ?? [], ...sold }
}

/** Offers the malls of the offer to a member who is in another one. */
export function useOfferSubsiteCheck() {
  const { saleRuleId = '', subsiteId } =
    usePageQuery<'/subpackages/credit-shop/pages/credit-shop-details/index'>()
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
      subsiteSubTitle: subsiteId && '可点击门店名称前往',
    })
  }, [subsiteIds, subsiteId])
  return subsiteCheck
}
