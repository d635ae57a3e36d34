import type { Pages } from '@/platform/navigation/pageTable'

export const payment: Pages = {
  'subpackages/my-checkout/pages/cashier/index': {
    window: { navigationBarTitleText: '收银台', disableScroll: true },
    load: () => import('@/subpackages/my-checkout/pages/cashier'),
  },
  'subpackages/my-checkout/pages/protocol-article/index': {
    window: { navigationBarTitleText: '支付协议', backgroundColor: '#fff' },
    load: () => import('@/subpackages/my-checkout/pages/protocol-article'),
  },
  'subpackages/pay-result/index': {
    window: { navigationBarTitleText: '支付结果' },
    load: () => import('@/subpackages/pay-result'),
  },
}
