import type { Pages } from '@/platform/navigation/pageTable'

export const merchants: Pages = {
  'subpackages/merchant/index': {
    window: { navigationBarTitleText: '', disableScroll: true },
    load: () => import('@/subpackages/merchant'),
  },
  'subpackages/merchant/pages/instruction/index': {
    window: { navigationBarTitleText: '', backgroundColor: '#fff', disableScroll: true },
    load: () => import('@/subpackages/merchant/pages/instruction'),
  },
}
