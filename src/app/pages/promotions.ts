import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

export const promotions: Pages = {
  'subpackages/flash-sale/index': {
    window: titled('限时秒杀', '#ffffff'),
    load: () => import('@/subpackages/flash-sale'),
  },
  'subpackages/feed-flow/index': {
    window: { ...titled('商品', '#000000'), navigationStyle: 'custom' },
    needsSubsite: true,
    load: () => import('@/subpackages/feed-flow'),
  },
  'subpackages/presale/index': {
    window: titled('预售活动'),
    needsSubsite: true,
    load: () => import('@/subpackages/presale'),
  },
  'subpackages/presale/pages/reserve/index': {
    window: titled('我的预约'),
    load: () => import('@/subpackages/presale/pages/reserve'),
  },
  'subpackages/presale/pages/reserve-records/index': {
    window: titled('购买会员公示'),
    load: () => import('@/subpackages/presale/pages/reserve-records'),
  },
  'subpackages/market/bargain/pages/detail/index': {
    window: titled('砍价'),
    load: () => import('@/subpackages/market/bargain/pages/detail'),
  },
  'subpackages/group-buying/pages/list/index': {
    window: titled('拼团更优', '#ffffff'),
    load: () => import('@/subpackages/group-buying/pages/list'),
  },
  'subpackages/group-buying/pages/virtual-list/index': {
    window: titled('拼券', '#ffffff'),
    load: () => import('@/subpackages/group-buying/pages/virtual-list'),
  },
}
