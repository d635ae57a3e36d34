import type { Pages } from '@/platform/navigation/pageTable'

import { titled } from '../titled'

export const payment: Pages = {
  'subpackages/my-checkout/pages/cashier/index': {
    window: { navigationBarTitleText: '收银台', disableScroll: true },
    load: () => import('@/subpackages/my-checkout/pages/cashier'),
  },
  'subpackages/my-checkout/pages/protocol-article/index': {
    window: { navigationBarTitleText: '支付协议', backgroundColor: '#fff' },
    load: () => import('@/subpackages/my-checkout/pages/protocol-article'),
  },
  'subpackages/stored-value-card/pages/stored-value-card-corporate-assounts/index': {
    window: { navigationBarTitleText: '银行转账', disableScroll: true },
    load: () => import('@/subpackages/stored-value-card/pages/stored-value-card-corporate-assounts'),
  },
  'subpackages/pay-result/index': {
    window: { navigationBarTitleText: '支付结果' },
    load: () => import('@/subpackages/pay-result'),
  },
  'subpackages/market/payment-reward/index': {
    window: titled('支付有礼'),
    needsSubsite: true,
    load: () => import('@/subpackages/market/payment-reward'),
  },
}
