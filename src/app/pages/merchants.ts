import type { Pages } from '@/platform/navigation/pageTable'

export const merchants: Pages = {
  'subpackages/merchant-guide/index': {
    window: { navigationBarTitleText: '商场导览', backgroundColor: '#fff', disableScroll: true },
    needsSubsite: true,
    load: () => import('@/subpackages/merchant-guide'),
  },
  'subpackages/merchant-guide/pages/brand/index': {
    window: { navigationBarTitleText: '品牌馆', backgroundColor: '#F6F6F6', disableScroll: true },
    needsSubsite: true,
    load: () => import('@/subpackages/merchant-guide/pages/brand'),
  },
  'subpackages/merchant-guide/pages/search/index': {
    window: { navigationBarTitleText: '搜索', backgroundColor: '#FFFFFF', disableScroll: true },
    load: () => import('@/subpackages/merchant-guide/pages/search'),
  },
  'subpackages/merchant-guide/pages/quick-points/index': {
    window: { navigationBarTitleText: '快速积分商家', backgroundColor: '#F6F6F6', disableScroll: true },
    needsSubsite: true,
    load: () => import('@/subpackages/merchant-guide/pages/quick-points'),
  },
  'subpackages/facility-guide/index': {
    window: { navigationBarTitleText: '设施导览', backgroundColor: '#fff', disableScroll: true },
    needsSubsite: true,
    load: () => import('@/subpackages/facility-guide'),
  },
  'subpackages/goods-collections/index': {
    window: { navigationBarTitleText: '商品收藏', backgroundColor: '#fff', disableScroll: true },
    load: () => import('@/subpackages/goods-collections'),
  },
  'subpackages/merchant-collections/index': {
    window: { navigationBarTitleText: '店铺收藏', backgroundColor: '#f6f6f6', disableScroll: true },
    load: () => import('@/subpackages/merchant-collections'),
  },
  'subpackages/merchant/index': {
    window: { navigationBarTitleText: '', disableScroll: true },
    load: () => import('@/subpackages/merchant'),
  },
  'subpackages/merchant/pages/instruction/index': {
    window: { navigationBarTitleText: '', backgroundColor: '#fff', disableScroll: true },
    load: () => import('@/subpackages/merchant/pages/instruction'),
  },
}
