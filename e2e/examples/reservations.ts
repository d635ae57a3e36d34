import { giftRuleIds } from '../../sample-mall/reservations/records/gifts'
import { serviceIds } from '../../sample-mall/reservations/records/services'
import type { Examples } from '../../scripts/pages/example'

const booking = (id: number) => `/subpackages/reserve-service/pages/detail/index?id=${id}`
const orders = '/subpackages/reserve-service/pages/orders/index'
const gifts = '/subpackages/market/reserve-gift/pages/list/index'
const gift = (ruleId: number, code: string) =>
  `/subpackages/market/reserve-gift/pages/detail/index?ruleId=${ruleId}&code=${code}`

export const examples: Examples = [
  '/subpackages/reserve-service/index',
  ...[serviceIds.deposit, serviceIds.long, serviceIds.thin, serviceIds.otherMall].map(booking),
  { address: booking(serviceIds.points), steps: [{ tap: '租借地点' }] },
  '/subpackages/reserve-service/pages/agreement/index',
  `${orders}?status=CREATE`,
  `${orders}?status=ALL`,
  `${orders}?status=CANCEL`,
  { address: `${orders}?status=RECEIVE`, steps: [{ tap: '二维码' }] },
  gifts,
  `${gifts}?tabId=reserved`,
  { address: `${gifts}?tabId=reserved`, steps: [{ tap: '核销二维码' }] },
  gift(giftRuleIds.memberDay, 'TULIP'),
  { address: gift(giftRuleIds.booked, 'PLANT'), steps: [{ tap: '立即预约' }, { tap: '手工龙井茶礼' }] },
  gift(giftRuleIds.coming, 'BOX'),
  gift(giftRuleIds.thin, 'STICKER'),
]
