import type { Pages } from '@/platform/navigation/pageTable'

export const activities: Pages = {
  'subpackages/mall-activity/index': {
    window: { navigationBarTitleText: '商场活动' },
    load: () => import('@/subpackages/mall-activity'),
  },
  'subpackages/mall-activity/pages/calendar/index': {
    window: { navigationBarTitleText: '活动日历', disableScroll: true },
    load: () => import('@/subpackages/mall-activity/pages/calendar'),
  },
}
