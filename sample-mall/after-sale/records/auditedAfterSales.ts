import type { TicketOrder } from '../../activities/records/ticketOrders'
import type { Moment } from '../../clock'
import type { Coupon } from '../../coupons/records/coupons'
import { sum, times } from '../../money'
import { refundReceipt } from '../../payment/records/paymentReceipts'
import { credit } from '../../points/records/ledger'
import { type CouponRefund, pointsOf, type VirtualOrder } from '../../virtual-goods/records/virtualOrders'
import { type Application, nextStep } from './application'

/** An application for which nothing is sent back: it is only audited, and then refunded. */
export interface AuditedAfterSale extends Application {
  stage: 'applying' | 'approved' | 'refunded' | 'rejected'
  order: VirtualOrder | TicketOrder
  amount: number
  points: number
}

export interface CouponAfterSale extends AuditedAfterSale {
  order: VirtualOrder
  refund: CouponRefund
}

export interface TicketAfterSale extends AuditedAfterSale {
  order: TicketOrder
  quantity: number
}

type Terms = Application & Pick<AuditedAfterSale, 'stage'>

export const couponAfterSales: CouponAfterSale[] = []
export const ticketAfterSales: TicketAfterSale[] = []

/** Coupons of an order, rule by rule. Each bears an equal share of what was paid. */
export function definitionsOf(order: VirtualOrder, coupons: Coupon[]) {
  const share = (paid: number) => times(paid, 1 / order.coupons.length)
  return [...new Set(coupons.map(({ rule }) => rule))].map((rule) => ({
    rule,
    coupons: coupons.filter((coupon) => coupon.rule === rule),
    price: share(order.receipt.amount),
    points: share(pointsOf(order)),
  }))
}

/** Tells the order how its coupons stand. They cannot be used while they are applied for. */
function noteOnOrder({ refund, stage }: CouponAfterSale) {
  refund.state = stage === 'approved' ? 'applying' : stage
  for (const coupon of refund.coupons) coupon.isVoid = stage !== 'rejected'
}

export function keepCouponAfterSale(order: VirtualOrder, coupons: Coupon[], terms: Terms) {
  const total = (field: 'price' | 'points') =>
    sum(definitionsOf(order, coupons).map((each) => times(each[field], each.coupons.length)))
  const refund: CouponRefund = { afterSaleId: terms.id, coupons, state: 'applying' }
  const afterSale = { ...terms, order, refund, amount: total('price'), points: total('points') }
  order.refunds.push(refund)
  couponAfterSales.push(afterSale)
  noteOnOrder(afterSale)
}

export const refundableTicketsOf = (order: TicketOrder) =>
  order.quantity -
  sum(
    ticketAfterSales
      .filter((each) => each.order === order && each.stage !== 'rejected')
      .map(({ quantity }) => quantity),
  )

export const ticketRefundOf = ({ ticket }: TicketOrder, quantity: number) => ({
  amount: times(ticket.price, quantity),
  points: times(ticket.points, quantity),
})

export function keepTicketAfterSale(order: TicketOrder, quantity: number, terms: Terms) {
  ticketAfterSales.push({ ...terms, order, quantity, ...ticketRefundOf(order, quantity) })
}

export function advanceAudited(afterSale: AuditedAfterSale, at: Moment) {
  const { stage, order, amount, points } = afterSale
  if (stage === 'applying') {
    Object.assign(afterSale, { stage: 'approved', passedAt: at, nextStepAt: nextStep(at) })
    return
  }
  if (order.receipt) refundReceipt(order.receipt, amount)
  credit(order, 'points', points, '售后退回')
  const tickets = ticketAfterSales.find((each) => each === afterSale)
  if (tickets) tickets.order.ticket.stock += tickets.quantity
  Object.assign(afterSale, { stage: 'refunded', endedAt: at, nextStepAt: undefined })
}

export function advanceCouponAfterSale(afterSale: CouponAfterSale, at: Moment) {
  advanceAudited(afterSale, at)
  noteOnOrder(afterSale)
}
