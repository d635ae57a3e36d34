import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

export const afterSale: Pages = {
  'subpackages/after-sale/pages/orders/index': {
    window: titled('退款售后'),
    load: () => import('@/subpackages/after-sale/pages/orders'),
  },
  'subpackages/after-sale/pages/mode-choice/index': {
    window: titled('选择售后类型'),
    load: () => import('@/subpackages/after-sale/pages/mode-choice'),
  },
  'subpackages/after-sale/pages/application-form/index': {
    window: titled('申请售后'),
    load: () => import('@/subpackages/after-sale/pages/application-form'),
  },
  'subpackages/after-sale/pages/detail/index': {
    window: titled('售后详情'),
    load: () => import('@/subpackages/after-sale/pages/detail'),
  },
  'subpackages/after-sale/pages/express-company-selection/index': {
    window: titled('选择快递公司'),
    load: () => import('@/subpackages/after-sale/pages/express-company-selection'),
  },
  'subpackages/after-sale/pages/virtual-after-sale-detail/index': {
    window: titled('退款详情'),
    load: () => import('@/subpackages/after-sale/pages/virtual-after-sale-detail'),
  },
  'subpackages/after-sale/pages/mall-activity-after-sale-detail/index': {
    window: titled('退款详情'),
    load: () => import('@/subpackages/after-sale/pages/mall-activity-after-sale-detail'),
  },
  'subpackages/after-sale/pages/after-sale-choose/index': {
    window: titled('选择优惠券', '#fff'),
    load: () => import('@/subpackages/after-sale/pages/after-sale-choose'),
  },
  'subpackages/after-sale/pages/order-refund/index': {
    window: titled('申请退款'),
    load: () => import('@/subpackages/after-sale/pages/order-refund'),
  },
}
