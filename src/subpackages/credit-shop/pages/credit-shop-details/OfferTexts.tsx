import { useRef } from 'react'
import type { LayoutChangeEvent } from 'react-native'

import { isHtmlEmpty } from '@/common/pure/markup'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { CouponPurchase } from '@/features/goods/couponProduct/CouponPurchase'
import { getCouponPurchaseData } from '@/features/goods/couponProduct/couponPurchaseData'
import { CouponTagList } from '@/features/goods/couponProduct/CouponTagList'
import type { CouponPackageItem } from '@/services/goods/productDetail'
import type { CreditProductDetail } from '@/services/points/creditShop'

import { Section } from './Section'

interface Props {
  offer: CreditProductDetail
  coupons: CouponPackageItem[]
  scrollTo: (y: number) => void
}

const tabs = [
  { id: 'credit-shop-details', label: '图文详情' },
  { id: 'coupon-purchase', label: '兑换说明' },
]

/** The pictures and the notes of an offer. It stands directly in the scroll area, whose offsets it measures. */
export function OfferTexts({ offer: { description, info }, coupons, scrollTo }: Props) {
  const tops = useRef({ details: 0, notes: 0 })
  const hasDetails = !isHtmlEmpty(description)
  const hasNotes = !isHtmlEmpty(info)
  const isSingleCoupon = coupons.length === 1
  const purchaseNotes = !hasNotes && isSingleCoupon && getCouponPurchaseData(coupons)

  function onDetailLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    tops.current = { details: layout.y, notes: layout.y + layout.height }
  }

  return (
    <>
      {hasDetails && (hasNotes || isSingleCoupon) && (
        <Section isBare>
          <CouponTagList
            tabName={tabs}
            onSelected={(index) => scrollTo(index ? tops.current.notes : tops.current.details)}
          />
        </Section>
      )}
      {hasDetails && (
        // The browser tells of a new size only, not of a new place: the coupons above arrive later and push it down.
        <Section key={coupons.length} title="图文详情" onLayout={onDetailLayout}>
          <RichTextPlus nodes={description} space="nbsp" />
        </Section>
      )}
      {hasNotes && (
        <Section title="兑换说明">
          <RichTextPlus nodes={info} space="nbsp" />
        </Section>
      )}
      {purchaseNotes && (
        <Section isBare>
          <CouponPurchase title="兑换说明" couponPurchaseData={purchaseNotes} />
        </Section>
      )}
    </>
  )
}
