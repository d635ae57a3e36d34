import { couponRuleIds } from '../../../coupons/records/couponRuleIds'
import { categoryById } from '../../../goods/records/categories'
import { virtualCategoryIds } from '../../../goods/records/virtualCategories'
import { cartPromotionById, promotionIds, rewardTypes } from '../../../promotions/records/cartPromotions'
import { block, link, pageDocument } from '../designer/document'
import { sectionTitle } from '../parts/sectionTitle'
import { headBanner, type Tile, tileGrid } from '../parts/tiles'

const results = (query: Record<string, unknown>) => link('searchResult', query)

export const categoryResults = (id: number) =>
  results({ categoryIds: id, categoryName: categoryById(id).name })

function promotionResults(id: number, tag?: string) {
  const { name, benefit } = cartPromotionById(id)
  return results({ promotionRuleId: id, promotionRuleName: name, tag, rewardType: rewardTypes[benefit.kind] })
}

const section = (heading: string, tiles: Tile[]) => [sectionTitle(heading), tileGrid(tiles)]

/** Every offer that has a list of goods behind it. */
// prettier-ignore
export const savingsPage = () =>
  pageDocument({
    background: '#fbf6ee',
    blocks: [
      headBanner({ title: '省钱攻略', line: '本周的优惠都在这里', things: '🏷️🛍️🎟️', room: 'peach' }),
      ...section('凑单更划算', [
        ['满100减20', '用券商品', '🎟️', 'peach', results({ couponRuleId: couponRuleIds.twentyOffHundred })],
        ['NOVA 满减', '满 300 减 50', '🧥', 'mist', promotionResults(promotionIds.moneyOff, '满减')],
        ['今日好价', '秒杀 拼团 直降', '🏷️', 'lilac', results({ virtualCategoryIds: virtualCategoryIds.everyLabel, categoryName: '今日好价' })],
        ['澜屿咖啡', '专柜与好物', '☕', 'cream', results({ keyword: '澜屿咖啡' })],
      ]),
      ...section('打包一口价', [
        ['面包任选', '39 元 3 件', '🥐', 'cream', promotionResults(promotionIds.fixedPriceRunning)],
        ['鲜果任选', '即将开始', '🍓', 'peach', promotionResults(promotionIds.fixedPriceComing)],
        ['零食任选', '上期回顾', '🍫', 'mist', promotionResults(promotionIds.fixedPriceOver)],
        ['玩具任选', '滨江店专享', '🧸', 'lilac', promotionResults(promotionIds.fixedPriceOtherMall)],
      ]),
      block('divider', { mode: 0, style: { height: 48, backgroundColor: 'transparent' } }),
    ],
  })
