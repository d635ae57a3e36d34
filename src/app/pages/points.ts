import type { Pages } from '@/platform/navigation/pageTable'

export const points: Pages = {
  'subpackages/old-my-points/index': {
    window: { navigationBarTitleText: '' },
    load: () => import('@/subpackages/old-my-points'),
  },
}
