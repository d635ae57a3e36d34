import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

export const reservations: Pages = {
  'subpackages/reserve-service/index': {
    window: titled('服务预约'),
    load: () => import('@/subpackages/reserve-service'),
  },
  'subpackages/reserve-service/pages/detail/index': {
    window: titled('服务预约'),
    load: () => import('@/subpackages/reserve-service/pages/detail'),
  },
  'subpackages/reserve-service/pages/orders/index': {
    window: { ...titled('预约记录'), navigationStyle: 'custom' },
    load: () => import('@/subpackages/reserve-service/pages/orders'),
  },
  'subpackages/reserve-service/pages/agreement/index': {
    window: titled('租赁协议'),
    load: () => import('@/subpackages/reserve-service/pages/agreement'),
  },
  'subpackages/market/reserve-gift/pages/list/index': {
    window: titled('礼品预约'),
    load: () => import('@/subpackages/market/reserve-gift/pages/list'),
  },
  'subpackages/market/reserve-gift/pages/detail/index': {
    window: titled('礼品预约'),
    load: () => import('@/subpackages/market/reserve-gift/pages/detail'),
  },
}
