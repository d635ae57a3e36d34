import { goodsIdOf } from '../../sample-mall/goods/records/goods'
import { productIds } from '../../sample-mall/goods/records/productIds'
import { feedCategoryId } from '../../sample-mall/promotions/records/feedCategory'
import { presaleIds } from '../../sample-mall/promotions/records/presales'
import type { Examples } from '../../scripts/pages/example'

const feed = `/subpackages/feed-flow/index?source=virtualCategoryProduct&virtualCategoryIds=${feedCategoryId}`
const feedAt = (productId: number, page = 1) =>
  `${feed}&page=${page}&initProductId=${productId}&initGoodsId=${goodsIdOf(productId)}`
const buyers = (productId: number, activityId: number) =>
  `/subpackages/presale/pages/reserve-records/index?goodsId=${goodsIdOf(productId)}&activityId=${activityId}`

export const examples: Examples = [
  '/subpackages/flash-sale/index',
  { address: '/subpackages/flash-sale/index', steps: [{ tap: '明日预告' }] },
  { address: '/subpackages/flash-sale/index', steps: [{ tap: '明日预告' }, { tap: '10:00' }] },
  feed,
  feedAt(productIds.video),
  feedAt(productIds.twoOpenGroups),
  feedAt(productIds.estimatePrice),
  feedAt(productIds.long, 2),
  '/subpackages/feed-flow/index',
  '/subpackages/presale/index',
  '/subpackages/presale/index?mode=RESERVE',
  '/subpackages/presale/pages/reserve/index',
  buyers(productIds.presaleBuying, presaleIds.buying),
  buyers(productIds.presaleReserving, presaleIds.reserving),
  '/subpackages/group-buying/pages/list/index',
  '/subpackages/group-buying/pages/virtual-list/index',
]
