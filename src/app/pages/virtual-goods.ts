import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

export const virtualGoods: Pages = {
  'subpackages/virtual-products/index': {
    window: titled('超值卡券'),
    needsSubsite: true,
    load: () => import('@/subpackages/virtual-products'),
  },
  'subpackages/virtual-checkout/index': {
    window: titled('结算页'),
    load: () => import('@/subpackages/virtual-checkout'),
  },
  'subpackages/my-virtual-orders/index': {
    window: titled('我的订单'),
    load: () => import('@/subpackages/my-virtual-orders'),
  },
  'subpackages/virtual-order-detail/index': {
    window: titled('订单详情'),
    load: () => import('@/subpackages/virtual-order-detail'),
  },
}
