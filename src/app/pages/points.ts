import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

const GREY = '#f4f4f4'

export const points: Pages = {
  'subpackages/my-points/index': {
    window: titled('积分明细', GREY),
    load: () => import('@/subpackages/my-points'),
  },
  'subpackages/my-points/pages/points-instruction/index': {
    window: titled('积分说明', GREY),
    needsSubsite: true,
    load: () => import('@/subpackages/my-points/pages/points-instruction'),
  },
  'subpackages/my-points/pages/parking-points/index': {
    window: titled('停车积分', GREY),
    needsSubsite: true,
    load: () => import('@/subpackages/my-points/pages/parking-points'),
  },
  'subpackages/my-gold/index': {
    window: titled('Zuv贝', GREY),
    load: () => import('@/subpackages/my-gold'),
  },
  'subpackages/my-gold/pages/gold-instruction/index': {
    window: titled('Zuv贝说明', GREY),
    load: () => import('@/subpackages/my-gold/pages/gold-instruction'),
  },
  'subpackages/my-gold/pages/gold-exchange/index': {
    window: titled('兑换积分', GREY),
    load: () => import('@/subpackages/my-gold/pages/gold-exchange'),
  },
  'subpackages/my-gold/pages/group-gold-exchange/index': {
    window: titled('兑换集团积分', GREY),
    load: () => import('@/subpackages/my-gold/pages/group-gold-exchange'),
  },
  'subpackages/annual-welfare/pages/balance/index': {
    window: titled('余额', GREY),
    load: () => import('@/subpackages/annual-welfare/pages/balance'),
  },
  'subpackages/my-value-card/pages/detail/index': {
    window: titled('我的储值卡', GREY),
    load: () => import('@/subpackages/my-value-card/pages/detail'),
  },
  'subpackages/credit-shop/index': {
    window: titled('积分商城', '#ffffff'),
    load: () => import('@/subpackages/credit-shop'),
  },
  'subpackages/credit-shop/pages/credit-shop-details/index': {
    window: titled('兑换详情', GREY),
    needsSubsite: true,
    load: () => import('@/subpackages/credit-shop/pages/credit-shop-details'),
  },
  'subpackages/credit-shop/pages/credit-shop-checkout/index': {
    window: titled('结算页', GREY),
    load: () => import('@/subpackages/credit-shop/pages/credit-shop-checkout'),
  },
  'subpackages/point-exchange/index': {
    window: titled('积分兑换礼金', GREY),
    needsSubsite: true,
    load: () => import('@/subpackages/point-exchange'),
  },
  'subpackages/point-exchange/pages/detail/index': {
    window: titled('兑换明细', GREY),
    load: () => import('@/subpackages/point-exchange/pages/detail'),
  },
  'subpackages/old-my-points/index': {
    window: { navigationBarTitleText: '' },
    load: () => import('@/subpackages/old-my-points'),
  },
}
