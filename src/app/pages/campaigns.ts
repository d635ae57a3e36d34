import type { Pages } from '@/platform/navigation/pageTable'

export const campaigns: Pages = {
  'subpackages/old-invite-reward/index': {
    window: { navigationBarTitleText: '' },
    load: () => import('@/subpackages/old-invite-reward'),
  },
}
