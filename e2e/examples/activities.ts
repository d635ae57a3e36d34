import type { Examples } from '../../scripts/pages/example'

const calendar = '/subpackages/mall-activity/pages/calendar/index'

export const examples: Examples = [
  '/subpackages/mall-activity/index',
  { address: '/subpackages/mall-activity/index', steps: [{ tap: '手作' }, { tap: '分享' }] },
  calendar,
  { address: calendar, steps: [{ tap: '下个月' }, { tap: '回今天' }] },
  '/subpackages/topic/index?id=180',
  '/subpackages/topic/index?id=181',
]
