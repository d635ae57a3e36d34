import { type SentId, withId } from '../../ids'
import { refuse } from '../../wire'
import { shelfOf } from './goods'
import { productIds as ids } from './productIds'

/** Products that an operator has picked by hand, across the catalogue. */
export interface VirtualCategory {
  id: number
  name: string
  productIds: number[]
}

export const virtualCategoryIds = { of25Goods: 901, everyLabel: 902, coupons: 903, empty: 904 }

// prettier-ignore
export const virtualCategories: VirtualCategory[] = [
  {
    id: virtualCategoryIds.of25Goods,
    name: '本周精选',
    productIds: [2201, 2211, 2231, 2251, 2261, 2271, 2001, 2221, 2301, 2021, 2291, 2311, 2321, 2331, 2341, 2281, 2241, 2351, 2361, 2109, 2014, 2203, 2312, ids.thin, ids.long],
  },
  {
    id: virtualCategoryIds.everyLabel,
    name: '今日好价',
    productIds: [ids.flashRunning, ids.promotionPrice, ids.twoOpenGroups, ids.presaleFullPayment, ids.estimatePrice, ids.memberPrice, ids.colourAndSize, ids.weighed, ids.combined, ids.watermarked, ids.limitThree, ids.minimumTwo, ids.soldOut, ids.notYetOnSale],
  },
  { id: virtualCategoryIds.coupons, name: '超值卡券', productIds: [ids.coupon, ids.couponPackage, ids.couponGroup] },
  { id: virtualCategoryIds.empty, name: '即将上新', productIds: [] },
]

/** In the operator's order. */
export function shelfOfVirtualCategory(id: SentId, subsiteId: number) {
  const { productIds } = withId(virtualCategories, id) ?? refuse(404, '分类不存在', 404)
  const shelf = shelfOf(subsiteId)
  return productIds.flatMap((productId) => shelf.filter(({ product }) => product.id === productId))
}
