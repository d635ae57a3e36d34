/*
 * Describes the mall guide, facility guide, shop pages and the two collections of saved goods and
 * shops. The guide, brand, quick-points and facility entries carry needsSubsite; search, the
 * collections and the shop pages do not. Each page is imported when its load is called.
 */
import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

export const merchants: Pages = {
  'subpackages/merchant-guide/index': {
    window: titled('商场导览', '#fff'),
    needsSubsite: true,
    load: () => import('@/subpackages/merchant-guide'),
  },
  'subpackages/merchant-guide/pages/brand/index': {
    window: titled('品牌馆'),
    needsSubsite: true,
    load: () => import('@/subpackages/merchant-guide/pages/brand'),
  },
  'subpackages/merchant-guide/pages/search/index': {
    window: titled('搜索', '#fff'),
    // This search belongs to the merchant guide and is separate from the goods search pages, which
    // have their own routes and modules.
    load: () => import('@/subpackages/merchant-guide/pages/search'),
  },
  'subpackages/merchant-guide/pages/quick-points/index': {
    window: titled('快速积分商家'),
    needsSubsite: true,
    load: () => import('@/subpackages/merchant-guide/pages/quick-points'),
  },
  'subpackages/facility-guide/index': {
    window: titled('设施导览', '#fff'),
    needsSubsite: true,
    load: () => import('@/subpackages/facility-guide'),
  },
  'subpackages/goods-collections/index': {
    window: titled('商品收藏', '#fff'),
    load: () => import('@/subpackages/goods-collections'),
  },
  'subpackages/merchant-collections/index': {
    window: titled('店铺收藏'),
    load: () => import('@/subpackages/merchant-collections'),
  },
  'subpackages/merchant/index': {
    window: { navigationBarTitleText: '', disableScroll: true },
    // The title is empty here and on the instruction page below, so neither gets title text from
    // this table.
    load: () => import('@/subpackages/merchant'),
  },
  'subpackages/merchant/pages/instruction/index': {
    window: titled('', '#fff'),
    load: () => import('@/subpackages/merchant/pages/instruction'),
  },
}
