import { ago, days, hours, minutes, type Moment } from '../../clock'
import { type SentId, withId } from '../../ids'
import { memberIds } from '../../member/memberIds'
import { orderNumberOf } from '../../orders/records/order'
import { refuse } from '../../wire'

export interface Discount {
  amount: number
  minutes?: number
}

export interface CarparkOrder {
  id: number
  number: string
  memberId: number
  subsiteId: number
  carNumber: string
  carparkName?: string
  enteredAt?: Moment
  seconds: number
  /** The fee before every discount. */
  fee: number
  discounts: { benefit?: Discount; coupons?: Discount; points?: Discount }
  payAmount: number
  /** Until then the order is in no list. */
  paidAt?: Moment
  /** Set by who files an invoice over it, and taken away when that invoice no longer counts. */
  invoiceId?: number
}

export const carparkOrders: CarparkOrder[] = []

/** What the malls ask of a parking invoice. */
export const parkingInvoiceTerms = { effectiveDaysLimit: 90, amountTopLimit: 500 }

/** The latest payment first; without a mall, those of all malls. */
export const paidCarparkOrdersOf = (memberId: number, subsiteId?: number) =>
  carparkOrders
    .filter((order) => order.memberId === memberId && order.paidAt)
    .filter((order) => !subsiteId || order.subsiteId === subsiteId)
    .sort((one, other) => other.paidAt! - one.paidAt!)

export const carparkOrderOf = (memberId: number, id: SentId) => {
  const order = withId(carparkOrders, id)
  return order?.memberId === memberId ? order : refuse(404, '停车订单不存在', 404)
}

export const isInvoiceable = ({ invoiceId, payAmount, paidAt = 0 }: CarparkOrder) =>
  !invoiceId && payAmount > 0 && paidAt > ago(days(parkingInvoiceTerms.effectiveDaysLimit))

/** An order that was paid some days ago. */
export function seedCarparkOrder(id: number, daysAgo: number, more: Partial<CarparkOrder> = {}) {
  const paidAt = ago(days(daysAgo) + minutes((id * 37) % 300))
  const stay = more.seconds ? more.seconds * 1000 : hours(1 + (id % 4)) + minutes((id * 13) % 60)
  const fee = Math.ceil(stay / hours(1)) * 6
  const order: CarparkOrder = {
    id,
    number: orderNumberOf(id, paidAt),
    memberId: memberIds.linXia,
    subsiteId: 1,
    carNumber: id % 3 ? '浙A12345' : '浙AD88888',
    carparkName: '杭州澜枫广场停车场',
    enteredAt: paidAt - stay,
    seconds: stay / 1000,
    fee,
    discounts: {},
    payAmount: fee,
    paidAt,
    ...more,
  }
  carparkOrders.push(order)
  return order
}

seedCarparkOrder(5801, 1, {
  fee: 36,
  seconds: 20_125,
  discounts: { benefit: { amount: 6, minutes: 60 }, coupons: { amount: 5 }, points: { amount: 2.5 } },
  payAmount: 22.5,
})
seedCarparkOrder(5802, 2, { carparkName: undefined, enteredAt: undefined, seconds: 0 })
seedCarparkOrder(5803, 3, {
  carNumber: '粤Z1234港-临时通行0086',
  carparkName: '澜枫广场二期东区地下三层新能源汽车充电专用停车场（近地铁 2 号线 B 出口）',
})
seedCarparkOrder(5804, 4, { subsiteId: 2, carparkName: '澜枫江畔停车楼' })
for (let id = 5805; id <= 5843; id++) seedCarparkOrder(id, (id - 5802) * 2)
