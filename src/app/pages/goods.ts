import type { Pages } from '@/platform/navigation/pageTable'

export const goods: Pages = {
  'subpackages/search-dimension/index': {
    window: { navigationBarTitleText: '搜索', disableScroll: true },
    load: () => import('@/subpackages/search-dimension'),
  },
}
