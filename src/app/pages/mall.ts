import Home from '@/pages/home'
import type { Pages } from '@/platform/navigation/pageTable'
import NoNetwork from '@/subpackages/no-network'

export const mall: Pages = {
  'pages/home/index': {
    window: { navigationBarTitleText: '首页', navigationStyle: 'custom' },
    // It lies below whatever page the app starts with.
    load: async () => ({ default: Home }),
  },
  'pages/platform/index': {
    window: { navigationBarTitleText: '商城', navigationStyle: 'custom' },
    load: () => import('@/pages/platform'),
  },
  'subpackages/topic/index': {
    window: { navigationBarTitleText: '专题页', disableScroll: true },
    load: () => import('@/subpackages/topic'),
  },
  'subpackages/aggregation/index': {
    window: { navigationBarTitleText: '', disableScroll: true },
    load: () => import('@/subpackages/aggregation'),
  },
  'subpackages/store-selection/index': {
    window: { navigationBarTitleText: '选择门店', backgroundColor: '#fff', disableScroll: true },
    load: () => import('@/subpackages/store-selection'),
  },
  'subpackages/no-network/index': {
    window: { navigationBarTitleText: '网络崩溃', backgroundColor: '#f6f6f6', disableScroll: true },
    // When it is needed, nothing can be loaded any more.
    load: async () => ({ default: NoNetwork }),
  },
  'subpackages/url-link-page/index': {
    window: { navigationBarTitleText: '', backgroundColor: '#fff', disableScroll: true },
    load: () => import('@/subpackages/url-link-page'),
  },
}
