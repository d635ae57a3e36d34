import { PartFailure } from '@/components/states/PartFailure'
import { CouponPurchase } from '@/features/goods/couponProduct/CouponPurchase'
import { getCouponPurchaseData } from '@/features/goods/couponProduct/couponPurchaseData'
import { CouponTagList } from '@/features/goods/couponProduct/CouponTagList'
import { ProductDetailMerchantList } from '@/features/goods/couponProduct/ProductDetailMerchantList'
import { SubsiteInfo } from '@/features/goods/couponProduct/SubsiteInfo'
import { ProductDetailDivider } from '@/features/goods/ProductDetailDivider'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { ProductDetail } from '@/services/goods/productDetail'
import { useStore } from '@/store/store'

import { ProductDetailCouponPackage } from '../blocks/ProductDetailCouponPackage'
import type { Surroundings } from '../useSurroundings'

interface Props {
  product: ProductDetail
  around: Surroundings
  /** Scrolls to the section of that title. */
  onJump: (title: string) => void
}

const tabs = [
  { label: '购买须知', id: '须知' },
  { label: '图文详情', id: '详情' },
]

/** What a coupon product hands out, and when and where that can be used. */
export function CouponNotes({
  product,
  around: { isPackage, couponPackageItems, merchantsList, retryCoupon },
  onJump,
}: Props) {
  const subsite = useStore((state) => state.subsite.entity)
  const location = useStore((state) => state.subsite.location)
  const notes = getCouponPurchaseData(couponPackageItems)

  function onOpenMerchantList() {
    const query = { couponRuleId: product.virtualProductInfo?.definitionId, subsiteId: subsite?.id }
    appRouter.navigateTo({
      url: pageUrl('/subpackages/send-coupon/pages/coupon-merchant-details/index', query),
    })
  }

  return (
    <>
      <CouponTagList tabName={tabs} onSelected={(index) => onJump(tabs[index]!.id)} />
      {isPackage && <ProductDetailCouponPackage items={couponPackageItems} />}
      {notes && <CouponPurchase couponPurchaseData={notes} />}
      {retryCoupon && <PartFailure text="优惠券信息加载失败" onRetry={retryCoupon} />}
      <ProductDetailDivider />
      <SubsiteInfo subsite={subsite} location={location} />
      <ProductDetailMerchantList merchantsList={merchantsList} onClick={onOpenMerchantList} />
      <ProductDetailDivider />
    </>
  )
}
