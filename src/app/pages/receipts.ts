import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

export const receipts: Pages = {
  'subpackages/electronic-bill/index': {
    window: titled('电子小票'),
    load: () => import('@/subpackages/electronic-bill'),
  },
  'subpackages/electronic-bill/pages/detail/index': {
    window: titled('电子小票'),
    load: () => import('@/subpackages/electronic-bill/pages/detail'),
  },
  'subpackages/offline-order-comment/pages/publish/index': {
    window: titled('发表评价'),
    load: () => import('@/subpackages/offline-order-comment/pages/publish'),
  },
  'subpackages/offline-order-comment/pages/detail/index': {
    window: { ...titled('查看评价'), disableScroll: false },
    load: () => import('@/subpackages/offline-order-comment/pages/detail'),
  },
  'subpackages/offline-order-comment/pages/success/index': {
    window: titled('发表评价', '#fff'),
    load: () => import('@/subpackages/offline-order-comment/pages/success'),
  },
  'subpackages/self-crediting/pages/main/index': {
    window: titled('自助积分'),
    load: () => import('@/subpackages/self-crediting/pages/main'),
  },
  'subpackages/self-crediting/pages/detail/index': {
    window: titled('小票详情'),
    load: () => import('@/subpackages/self-crediting/pages/detail'),
  },
  'subpackages/self-crediting/pages/record/index': {
    window: titled('小票记录'),
    load: () => import('@/subpackages/self-crediting/pages/record'),
  },
  'subpackages/self-crediting/pages/result/index': {
    window: titled('拍照积分', '#fff'),
    load: () => import('@/subpackages/self-crediting/pages/result'),
  },
  'subpackages/consume-query/index': {
    window: titled('消费查询'),
    load: () => import('@/subpackages/consume-query'),
  },
}
