import type { Pages } from '@/platform/navigation/pageTable'

export const content: Pages = {
  'subpackages/live-list/index': {
    window: { navigationBarTitleText: '直播列表', disableScroll: true },
    load: () => import('@/subpackages/live-list'),
  },
}
