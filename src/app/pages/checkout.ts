import type { Pages } from '@/platform/navigation/pageTable'

export const checkout: Pages = {
  'pages/my-carts/index': {
    window: { navigationBarTitleText: '购物车', backgroundColor: '#f6f6f6', disableScroll: true },
    load: () => import('@/pages/my-carts'),
  },
  'subpackages/my-carts-in-sub/index': {
    window: { navigationBarTitleText: '', backgroundColor: '#f6f6f6', disableScroll: true },
    load: () => import('@/subpackages/my-carts-in-sub'),
  },
  'subpackages/gift-selection/index': {
    window: { navigationBarTitleText: '', backgroundColor: '#fff', disableScroll: true },
    load: () => import('@/subpackages/gift-selection'),
  },
  'subpackages/my-checkout/index': {
    window: { navigationBarTitleText: '确认订单', backgroundColor: '#f4f4f4', disableScroll: true },
    load: () => import('@/subpackages/my-checkout'),
  },
  'subpackages/my-address-book/index': {
    window: { navigationBarTitleText: '地址管理', backgroundColor: '#f6f6f6', disableScroll: true },
    load: () => import('@/subpackages/my-address-book'),
  },
  'subpackages/my-address-book/pages/editor/index': {
    window: { navigationBarTitleText: '编辑地址', backgroundColor: '#fff', disableScroll: true },
    load: () => import('@/subpackages/my-address-book/pages/editor'),
  },
}
