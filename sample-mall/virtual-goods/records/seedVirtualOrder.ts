import { ago, days, fromNow, hours, minutes, type Moment } from '../../clock'
import { goodsById, goodsIdOf } from '../../goods/records/goods'
import { deliverCoupons, keepVirtualOrder, type VirtualOrderDraft } from './virtualOrders'

type Stage = 'unpaid' | 'paid' | 'used' | 'cancelled' | 'closed'

interface Seed extends Partial<VirtualOrderDraft> {
  id?: number
  placedAt?: Moment
  expiresAt?: Moment
}

const usualAge: Record<Stage, number> = {
  unpaid: minutes(5),
  paid: hours(3),
  used: days(6),
  cancelled: days(4),
  closed: days(5),
}

/** An order of the past, in the first mall. It spends nothing, but a paid one has delivered its coupons. */
export function seedVirtualOrder(memberId: number, stage: Stage, productId: number, seed: Seed = {}) {
  const { id, placedAt = ago(usualAge[stage]), expiresAt = fromNow(hours(12)), ...terms } = seed
  const goods = terms.goods ?? goodsById(goodsIdOf(productId))
  const draft = { goods, quantity: 1, price: goods.product.price, ...terms }
  const order = keepVirtualOrder(memberId, draft, id, placedAt)
  const { receipt } = order
  receipt.expiresAt = expiresAt

  if (stage === 'unpaid') return order
  if (stage === 'cancelled' || stage === 'closed') {
    receipt.state = 'closed'
    order.isCancelled = stage === 'cancelled'
    return order
  }
  receipt.state = 'paid'
  receipt.bills.push({ mode: 'CHINA_UMS_WECHAT_APP_PAY', amount: receipt.amount, refunded: 0, at: placedAt })
  deliverCoupons(order, placedAt)
  if (stage === 'used') for (const coupon of order.coupons) coupon.usedAt = placedAt + hours(2)
  return order
}
