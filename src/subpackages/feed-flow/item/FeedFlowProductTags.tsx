import { Text, View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { loadGoodsCoupons } from '@/features/goods/loadGoodsCoupons'
import { getPromotionRows } from '@/features/goods/promotionRows'
import type { Goods } from '@/store/records/goods'

import { fitCouponNames } from '../fitCouponNames'

/** One line of the coupons and promotions that count for the goods. */
export function FeedFlowProductTags({ goods }: { goods: Goods }) {
  const look = useLook()
  const { accent } = useThemeTones()
  const coupons = useLoad(
    () => loadGoodsCoupons(goods.id, Number(goods.subsiteId) || undefined),
    [String(goods.id)],
  )
  const names = fitCouponNames((coupons.data ?? []).map(({ couponRule }) => couponRule.name ?? ''))
  const promotionsList = getPromotionRows(goods).map(({ tag, text }) =>
    [tag, text].filter(Boolean).join('｜'),
  )
  const tags = names.length ? [`券｜${names.join('、')}`, ...promotionsList] : promotionsList

  return (
    <View style={look.line}>
      {tags.map((tag, index) => (
        <Text key={index} numberOfLines={1} style={[look.tag, { color: accent, borderColor: accent }]}>
          {tag}
        </Text>
      ))}
    </View>
  )
}

const useLook = createLook({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 40,
    marginTop: 6,
    marginBottom: 14,
  },
  tag: {
    flexShrink: 1,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 6,
    fontSize: 20,
    lineHeight: 32,
  },
})
