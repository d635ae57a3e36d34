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
  'subpackages/mall-activity/pages/detail/index': {
    window: { navigationBarTitleText: '活动详情', disableScroll: true },
    load: () => import('@/subpackages/mall-activity/pages/detail'),
  },
  'subpackages/mall-activity/pages/ticket-choice/index': {
    window: { navigationBarTitleText: '选择场次', disableScroll: true },
    load: () => import('@/subpackages/mall-activity/pages/ticket-choice'),
  },
  'subpackages/mall-activity/pages/registration/index': {
    window: { navigationBarTitleText: '确认订单', disableScroll: true },
    load: () => import('@/subpackages/mall-activity/pages/registration'),
  },
  'subpackages/mall-activity/pages/my-order/index': {
    window: { navigationBarTitleText: '我的活动', disableScroll: true },
    load: () => import('@/subpackages/mall-activity/pages/my-order'),
  },
  'subpackages/mall-activity/pages/order-detail/index': {
    window: { navigationBarTitleText: '订单详情', disableScroll: true },
    load: () => import('@/subpackages/mall-activity/pages/order-detail'),
  },
}
