import { activityIds as ids } from '../../sample-mall/activities/records/activities'
import type { Examples } from '../../scripts/pages/example'

const calendar = '/subpackages/mall-activity/pages/calendar/index'
const detail = (id: number) => `/subpackages/mall-activity/pages/detail/index?id=${id}`
const choice = (id: number) => `/subpackages/mall-activity/pages/ticket-choice/index?id=${id}`
const order = (id: number) => `/subpackages/mall-activity/pages/order-detail/index?id=${id}`
const registration = `/subpackages/mall-activity/pages/registration/index?id=${ids.needsReview}`
const myOrders = '/subpackages/mall-activity/pages/my-order/index'

export const examples: Examples = [
  '/subpackages/mall-activity/index',
  { address: '/subpackages/mall-activity/index', steps: [{ tap: '手作' }, { tap: '分享' }] },
  calendar,
  { address: calendar, steps: [{ tap: '下个月' }, { tap: '回今天' }] },
  '/subpackages/topic/index?id=180',
  '/subpackages/topic/index?id=181',
  ...[ids.forMoney, ids.announcement, ids.opensInMinutes, ids.otherMall, ids.thin, ids.long].map(detail),
  { address: detail(ids.singleTicket), steps: [{ tap: '立即购买' }] },
  choice(ids.forMoney),
  { address: choice(ids.long), steps: [{ tap: '确定' }] },
  { address: registration, from: choice(ids.needsReview), steps: [{ tap: '确定' }, { tap: '下一步' }] },
  myOrders,
  { address: myOrders, steps: [{ tap: '退款' }] },
  ...[8505, 8503, 8509, 8510, 8511].map(order),
]
