import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'
import { routeTo } from '@/platform/navigation/appRouter'
import { useWindow } from '@/platform/window'
import type { CouponEntity } from '@/services/coupons/coupon'
import type { ProductCard } from '@/services/goods/productCard'
import type { ProductSearchQuery } from '@/services/goods/search'

import { getCouponHint, getSubtotal } from './couponProgress'

interface Props {
  queryParams: ProductSearchQuery
  coupon?: CouponEntity
  /** One entry for each piece that was added on this page. */
  addedCouponGoods: ProductCard[]
}

/** The way to the cart, and for a coupon how far the member is from its condition. */
export function SearchResultCouponBottomBar({ queryParams, coupon, addedCouponGoods }: Props) {
  const look = useLook()
  const { secondary } = useThemeTones()
  const { insets } = useWindow()
  const isPromotion = Boolean(queryParams.promotionRuleId)
  if (!isPromotion && !coupon?.couponRule) return null
  return (
    <View style={[look.bar, { paddingBottom: insets.bottom }]}>
      <View style={look.row}>
        {!isPromotion && (
          <View style={look.progress}>
            <Text style={look.subtotal}>
              小计
              <Price
                amount={getSubtotal(addedCouponGoods).toFixed()}
                style={{ color: secondary }}
                yuanStyle={look.integer}
              />
            </Text>
            <Text style={look.hint}>{getCouponHint(coupon?.consumeRule, addedCouponGoods)}</Text>
          </View>
        )}
        <ThemeButton style={look.button} onPress={() => routeTo({ url: '/pages/my-carts/index' })}>
          去购物车
        </ThemeButton>
      </View>
    </View>
  )
}

const useLook = createLook({
  bar: { backgroundColor: '#fff', boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.06)' },
  row: {
    minHeight: 144,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 16,
    paddingLeft: 32,
    paddingRight: 32,
  },
  progress: { flex: 1, gap: 4 },
  subtotal: { fontSize: 26, fontWeight: 500, color: '#262626' },
  integer: { fontSize: 40 },
  hint: { fontSize: 24, color: '#999' },
  button: { width: 232, minHeight: 80 },
})
