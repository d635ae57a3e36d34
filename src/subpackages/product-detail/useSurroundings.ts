import { CouponType } from '@/common/enums/coupon'
import { ProductPricingType } from '@/common/enums/product'
import { useLoad } from '@/components/hooks/useLoad'
import { useSoldCoupon } from '@/features/goods/couponProduct/useSoldCoupon'
import { getPriceArticle, getProductsRecommendations, getWeighProductArticle } from '@/services/goods/product'
import { getProductsCommentsById } from '@/services/goods/review'
import { getFrontMerchantPagesByMerchantId } from '@/services/mall/page'
import { getMemberCardDiscountCombinePromotions } from '@/services/promotions/promotion'
import { initCommonSetting } from '@/session/mall/commonSetting'
import { useStore } from '@/store/store'

import { trackProduct } from './tracking'
import type { Shown } from './useProduct'

const { Normal, Combine, Weight } = ProductPricingType

export type Surroundings = ReturnType<typeof useSurroundings>

/** What stands around a product. It is loaded side by side, and none of it keeps the page waiting. */
export function useSurroundings(shown: Shown) {
  const { product, goods } = shown
  const { id, merchant } = product

  useLoad(initCommonSetting)
  const showAppraise = useStore((state) => state.systemConfig.commonSetting?.showAppraise)
  const reviews = useLoad(
    async () =>
      (await getProductsCommentsById({ id, page: 1, perPage: 10, type: 0 })).data?.result?.slice(0, 3) ?? [],
    [id],
  )

  async function loadRecommendations(signal: AbortSignal) {
    const { status, data } = await getProductsRecommendations({ id, goodsId: goods.id })
    if (status !== 200) return []
    if (!signal.aborted) trackProduct(shown)
    return data ?? []
  }
  const recommendations = useLoad([Normal, Combine, Weight].includes(product.type) && loadRecommendations, [
    goods.id,
  ])

  const counter = { merchantId: Number(merchant?.id), subsiteId: Number(goods.subsiteId) }
  const merchantPage = useLoad(
    !!merchant && (async () => (await getFrontMerchantPagesByMerchantId(counter)).data),
    [counter],
  )
  const combination = useLoad(async () => (await getMemberCardDiscountCombinePromotions()).data)
  const priceArticle = useLoad(async () => (await getPriceArticle()).data)
  const weightArticle = useLoad(
    product.type === Weight && (async () => (await getWeighProductArticle()).data),
  )

  return {
    reviews: showAppraise ? reviews : undefined,
    recommendations,
    bizId: merchantPage.data ?? undefined,
    isSupportMemberCardDiscountCombinePromotions: !!combination.data?.length,
    priceArticleData: priceArticle.data,
    weightProductArticle: weightArticle.data?.content ?? undefined,
    ...useCoupons(shown),
  }
}

/** The coupons that a coupon product hands out, and who takes them. */
function useCoupons({ product }: Shown) {
  const isCoupon = product.type === ProductPricingType.VirtualCoupon
  const { rule, ...sold } = useSoldCoupon(isCoupon && product.virtualProductInfo?.definitionId)
  const isPackage = rule?.couponRule?.couponType === CouponType.Package
  return { ...sold, isPackage, couponPackageItems: (isPackage ? rule.ruleItems : rule && [rule]) ?? [] }
}
