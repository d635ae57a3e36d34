import { type ReactNode, type Ref, useImperativeHandle } from 'react'
import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { late } from '@/components/states/late'
import { PartFailure } from '@/components/states/PartFailure'
import type { PromotionRow } from '@/features/goods/goodsPromotion'
import { ProductDetailDivider } from '@/features/goods/ProductDetailDivider'
import { RowArrow } from '@/features/goods/RowArrow'
import { configuredPage } from '@/links/webPage'
import { appRouter } from '@/platform/navigation/appRouter'
import type { Id } from '@/services/client'

import { CouponTag } from './offers/CouponTag'
import { getUseableLabels } from './offers/getUseableLabels'
import { useGoodsCoupons } from './offers/useGoodsCoupons'
import { BlockSheet } from './rows/BlockSheet'
import { DetailLine, DetailText, ProductsDetailList } from './rows/ProductsDetailList'
import { SoftTag } from './rows/SoftTag'
import { useRowSheet } from './rows/useRowSheet'

const ProductsDetailCouponsList = late(
  async () => (await import('./offers/ProductsDetailCouponsList')).ProductsDetailCouponsList,
)

export interface OffersRef {
  /** Opens the sheet, as a tap on the row does. */
  onInternalDiscounts: () => void
}

interface Props {
  ref?: Ref<OffersRef>
  goodsId: Id
  subsiteId?: Id | null
  promotions?: PromotionRow[] | null
  onSensorsTrack?: (buttonName: string) => void
  /** Stands at the top of the sheet. */
  children?: ReactNode
}

/** The coupons and promotions of the goods: in short on the page, and in full in a sheet. */
export function ProductDetailDiscountController({
  ref,
  goodsId,
  subsiteId,
  promotions,
  onSensorsTrack,
  children,
}: Props) {
  const { coupons, failed, loadCouponsData, onReceiveCoupon } = useGoodsCoupons(
    goodsId,
    subsiteId,
    onSensorsTrack,
  )
  const sheet = useRowSheet(loadCouponsData)
  useImperativeHandle(ref, () => ({ onInternalDiscounts: sheet.toggle }))
  const rows = promotions ?? []
  const labels = getUseableLabels(coupons.map(({ couponRule }) => String(couponRule.name ?? '')))

  return (
    <>
      {coupons.length + rows.length > 0 && (
        <>
          <ProductDetailDivider />
          <ProductsDetailList title="优惠" onClick={sheet.toggle}>
            {coupons.length > 0 && (
              <DetailLine>
                <SoftTag text="领券" />
                {labels.map((label, index) => (
                  <CouponTag key={index} text={label} />
                ))}
              </DetailLine>
            )}
            {rows.map(({ tag, text }, index) => (
              <DetailLine key={index}>
                <SoftTag text={tag} />
                <DetailText>{text}</DetailText>
              </DetailLine>
            ))}
          </ProductsDetailList>
        </>
      )}
      {failed && <PartFailure text="优惠券加载失败" onRetry={loadCouponsData} />}
      <BlockSheet title="优惠" visible={sheet.visible} onClose={sheet.close}>
        {children}
        {rows.length > 0 && <Promotions rows={rows} onLeave={sheet.close} />}
        <ProductsDetailCouponsList
          coupons={coupons}
          onReceiveCoupon={onReceiveCoupon}
          onClose={sheet.close}
        />
      </BlockSheet>
    </>
  )
}

function Promotions({ rows, onLeave }: { rows: PromotionRow[]; onLeave: () => void }) {
  const look = useLook()

  function onNavigateToUrl(url: string) {
    onLeave()
    appRouter.navigateTo(configuredPage(url))
  }

  return (
    <View style={look.promotions}>
      <Text style={look.title}>促销</Text>
      {rows.map(({ tag, text, link }, index) => (
        <Pressable
          key={index}
          role={link ? 'link' : undefined}
          disabled={!link}
          style={look.promotion}
          onPress={() => link && onNavigateToUrl(link)}
        >
          <SoftTag isOutlined text={tag} />
          <Text style={look.text}>{text}</Text>
          {!!link && <RowArrow picture="icon-right.png" />}
        </Pressable>
      ))}
    </View>
  )
}

const useLook = createLook({
  promotions: { paddingHorizontal: 32, paddingVertical: 12 },
  title: { marginBottom: 8, fontSize: 28, fontWeight: 500, color: '#111' },
  promotion: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  text: { flex: 1, fontSize: 26, lineHeight: 38, color: '#222' },
})
