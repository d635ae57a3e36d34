import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

export const checkout: Pages = {
  'pages/my-carts/index': {
    window: titled('购物车'),
    load: () => import('@/pages/my-carts'),
  },
  'subpackages/my-carts-in-sub/index': {
    window: titled(''),
    load: () => import('@/subpackages/my-carts-in-sub'),
  },
  'subpackages/gift-selection/index': {
    window: titled('', '#fff'),
    load: () => import('@/subpackages/gift-selection'),
  },
  'subpackages/my-checkout/index': {
    window: titled('确认订单', '#f4f4f4'),
    load: () => import('@/subpackages/my-checkout'),
  },
  'subpackages/my-address-book/index': {
    window: titled('地址管理'),
    load: () => import('@/subpackages/my-address-book'),
  },
  'subpackages/my-address-book/pages/editor/index': {
    window: titled('编辑地址', '#fff'),
    load: () => import('@/subpackages/my-address-book/pages/editor'),
  },
}
