import { CouponType } from '@/common/enums/coupon'
import { ProductPricingType } from '@/common/enums/product'
import { useLoad } from '@/components/hooks/useLoad'
import { getCouponRuleDetail, getCouponRuleSubsitesMerchant } from '@/services/coupons/coupon'
import { getPriceArticle, getProductsRecommendations, getWeighProductArticle } from '@/services/goods/product'
import { getProductsCommentsById } from '@/services/goods/review'
import { getFrontMerchantPagesByMerchantId } from '@/services/mall/page'
import { getMemberCardDiscountCombinePromotions } from '@/services/promotions/promotion'
import { initCommonSetting } from '@/session/mall/commonSetting'
import { requestErrorHandler } from '@/session/requestErrorHandler'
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
    ...useSoldCoupon(shown),
  }
}

/** The coupons that a coupon product hands out, and who takes them. */
function useSoldCoupon({ product }: Shown) {
  const id = product.type === ProductPricingType.VirtualCoupon && product.virtualProductInfo?.definitionId
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  const coupon = useLoad(!!id && (async () => (await getCouponRuleDetail({ id })).data), [id], '接口错误')

  const rule = coupon.data
  const type = rule?.couponRule?.couponType
  const query = { subsiteId: String(subsiteId), dimensionType: 'MERCHANT', page: 1, perPage: 10 } as const
  const merchants = useLoad(
    !!id &&
      !!subsiteId &&
      (type === CouponType.Gift || type === CouponType.Cash) &&
      (async () => (await getCouponRuleSubsitesMerchant({ id, ...query })).data?.result),
    [id],
    requestErrorHandler,
  )

  const isPackage = type === CouponType.Package
  return {
    isPackage,
    couponPackageItems: (isPackage ? rule?.ruleItems : rule && [rule]) ?? [],
    merchantsList: merchants.data ?? [],
    /** Of these three. */
    retryCoupon: coupon.failed ? coupon.reload : merchants.failed ? merchants.reload : undefined,
  }
}
