import type { Moment } from '../../clock'
import { type SentId, withId } from '../../ids'
import type { PaymentReceipt } from '../../payment/records/paymentReceipts'
import { refuse } from '../../wire'
import { activityById } from './activities'
import type { Activity, Round, Ticket } from './activity'

/** Tickets of one kind that a member has bought for one round. */
export interface TicketOrder {
  id: number
  memberId: number
  subsiteId: number
  activity: Activity
  round: Round
  ticket: Ticket
  quantity: number
  status: 'WAIT_PAY' | 'WAIT_AUDIT' | 'WAIT_JOIN' | 'CONSUMED' | 'CANCELED' | 'AUDIT_REJECTED' | 'CLOSED'
  placedAt: Moment
  receipt?: PaymentReceipt
}

export const ticketOrders: TicketOrder[] = []

export const ticketOrderOf = (memberId: number, id: SentId) =>
  withId(
    ticketOrders.filter((order) => order.memberId === memberId),
    id,
  ) ?? refuse(404, '订单不存在', 404)

/** One paid ticket of the past, for the first round of an activity. */
export function seedTicketOrder(memberId: number, id: number, activityId: number, placedAt: Moment) {
  const activity = activityById(activityId)
  const round = activity.rounds[0]!
  const { subsiteId } = activity
  const order: TicketOrder = {
    id,
    memberId,
    subsiteId,
    activity,
    round,
    ticket: round.tickets[0]!,
    quantity: 1,
    status: 'WAIT_JOIN',
    placedAt,
  }
  ticketOrders.push(order)
  return order
}
