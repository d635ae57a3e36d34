import { ago, days, fromNow, hours, minutes, type Moment } from '../../clock'
import { goodsIdOf } from '../../goods/records/goods'
import { memberById } from '../../member/members'
import { type OrderDraft, type OrderStatus, writeOrder } from './order'
import { keepOrders, markReceived, type ReceiptTerms, shipOrder } from './orders'

interface Seed extends OrderDraft {
  id?: number
  placedAt?: Moment
  receipt?: ReceiptTerms
}

/** Of a product's first goods in the first mall. */
export const line = (productId: number, quantity = 1) => ({ goodsId: goodsIdOf(productId), quantity })

const usualAge: Record<OrderStatus, number> = {
  unpaid: minutes(5),
  paid: hours(3),
  shipped: days(1),
  received: days(6),
  cancelled: days(4),
}

/** An order of the past, sent by express. It spends and earns nothing: the seeded balances are what came of it. */
export function seedOrder(memberId: number, status: OrderStatus, seed: Seed) {
  const { id, placedAt = ago(usualAge[status]), receipt: terms, ...draft } = seed
  const { nick_name: name, mobile } = memberById(memberId)
  const delivery = { modeId: 1001, name, mobile, address: '浙江省杭州市西湖区文三路 90 号 3 幢 502' } as const
  const written = writeOrder(memberId, { delivery, ...draft }, id, placedAt)
  const { receipt, orders } = keepOrders([written], { expiresAt: fromNow(hours(12)), ...terms })
  const order = orders[0]!
  const soon = placedAt + minutes(2)

  if (status === 'unpaid') return order
  if (status === 'cancelled') {
    receipt.state = 'closed'
    return Object.assign(order, { status, cancelledAt: soon, cancelReason: '不想要了' })
  }
  receipt.state = 'paid'
  receipt.bills.push({ mode: 'CHINA_UMS_WECHAT_APP_PAY', amount: receipt.amount, refunded: 0, at: soon })
  Object.assign(order, { status, paidAt: soon })
  if (status !== 'paid' && order.delivery.modeId !== 1002) shipOrder(order, placedAt + hours(4))
  if (status === 'received') markReceived(order, placedAt + days(1))
  return order
}
