import { goodsIdOf } from '../../sample-mall/goods/records/goods'
import { productIds } from '../../sample-mall/goods/records/productIds'
import { bargainingOfGuBei } from '../../sample-mall/promotions/records/bargaining'
import { bargainIds } from '../../sample-mall/promotions/records/bargains'
import { feedCategoryId } from '../../sample-mall/promotions/records/feedCategory'
import { presaleIds } from '../../sample-mall/promotions/records/presales'
import type { Examples } from '../../scripts/pages/example'

const feed = `/subpackages/feed-flow/index?source=virtualCategoryProduct&virtualCategoryIds=${feedCategoryId}`
const feedAt = (productId: number, page = 1) =>
  `${feed}&page=${page}&initProductId=${productId}&initGoodsId=${goodsIdOf(productId)}`
const buyers = (productId: number, activityId: number) =>
  `/subpackages/presale/pages/reserve-records/index?goodsId=${goodsIdOf(productId)}&activityId=${activityId}`

const bargain = (id: number) => `/subpackages/market/bargain/pages/detail/index?id=${id}`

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
  `${bargain(bargainIds.running)}&bid=${bargainingOfGuBei.id}&subsiteId=1`,
  { address: bargain(bargainIds.running), steps: [{ tap: '砍价拿' }, { tap: '二维码邀请' }] },
  bargain(bargainIds.reached),
  bargain(bargainIds.coming),
  bargain(bargainIds.over),
  '/subpackages/group-buying/pages/list/index',
  '/subpackages/group-buying/pages/virtual-list/index',
]
