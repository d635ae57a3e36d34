import { Text } from 'react-native'

import { createLook } from '@/components/look'
import { PreviewCoupon } from '@/features/coupons/card/PreviewCoupon'
import { ProductDetailMerchantList } from '@/features/goods/couponProduct/ProductDetailMerchantList'
import { SubsiteInfo } from '@/features/goods/couponProduct/SubsiteInfo'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { CouponRuleDetail } from '@/services/coupons/coupon'
import type { CreditProductDetail } from '@/services/points/creditShop'
import { useStore } from '@/store/store'

import { Section } from './Section'

interface Props {
  offer: CreditProductDetail
  coupons: CouponRuleDetail[]
  merchantsList: { name: string }[]
}

/** Where the coupons of an offer count, and which they are. */
export function OfferCoupons({ offer, coupons, merchantsList }: Props) {
  const look = useLook()
  const subsite = useStore((state) => state.subsite.entity)
  const location = useStore((state) => state.subsite.location)
  if (!coupons.length) return null

  const onOpenMerchantList = () =>
    appRouter.navigateTo({
      url: pageUrl('/subpackages/send-coupon/pages/coupon-merchant-details/index', {
        couponRuleId: offer.creditProduct.couponDefinitionId,
        subsiteId: subsite?.id,
      }),
    })

  return (
    <>
      <Section isBare>
        <SubsiteInfo subsite={subsite} location={location} />
        {merchantsList.length > 0 && (
          <ProductDetailMerchantList merchantsList={merchantsList} onClick={onOpenMerchantList} />
        )}
      </Section>
      <Section title="兑换可得">
        {coupons.map((coupon, index) => (
          <PreviewCoupon
            key={index}
            coupon={coupon}
            renderExtra={() => <Text style={look.count}>{coupon.quantity || 1}张</Text>}
          />
        ))}
      </Section>
    </>
  )
}

const useLook = createLook({ count: { fontSize: 24, color: '#666' } })
