import type { AppConfig } from '@/platform/pageTable'

/** Every page: its route, how it is framed, and its file, which loads when the page first opens. */
export const appConfig: AppConfig = {
  pages: {
    'pages/home/index': {
      window: { navigationBarTitleText: '首页', navigationStyle: 'custom' },
      load: () => import('@/pages/home'),
    },
    'pages/platform/index': {
      window: { navigationBarTitleText: '商城', navigationStyle: 'custom' },
      load: () => import('@/pages/platform'),
    },
  },
  tabBar: { list: [{ pagePath: 'pages/home/index' }, { pagePath: 'pages/platform/index' }] },
  window: { backgroundColor: '#f4f4f4' },
}
