import { fromNow, minutes, type Moment } from '../../clock'
import { type SentId, withId } from '../../ids'
import { orderNumberOf } from '../../orders/records/order'
import {
  closeReceipt,
  openReceipt,
  type PaymentReceipt,
  refundReceipt,
} from '../../payment/records/paymentReceipts'
import { credit, type Owner } from '../../points/records/ledger'
import { refuse } from '../../wire'
import type { Place, Service } from './services'

/** A member's reservation of a service. */
export interface Rental extends Owner {
  id: number
  number: string
  service: Service
  place: Place
  day: Moment
  status: 'CREATE' | 'PAYMENT' | 'RECEIVE' | 'CLOSE' | 'CANCEL'
  /** Only where a deposit in money is due. */
  receipt?: PaymentReceipt
  lentAt?: Moment
  returnedAt?: Moment
}

/** The latest first. */
const rentals: Rental[] = []

export const rentalsOf = (memberId: number, status = 'ALL') =>
  rentals.filter((rental) => rental.memberId === memberId && (status === 'ALL' || rental.status === status))

export const rentalOf = (memberId: number, id: SentId) =>
  withId(rentalsOf(memberId), id) ?? refuse(404, '预约单不存在', 404)

export const stockLeftOf = (service: Service) =>
  service.stock -
  rentals.filter((rental) => rental.service === service && !['CLOSE', 'CANCEL'].includes(rental.status))
    .length

function release(rental: Rental) {
  rental.status = 'CANCEL'
  credit(rental, 'points', rental.service.points ?? 0, '取消预约退回')
}

/** It checks nothing, and takes no points. */
export function keepRental(
  wanted: Omit<Rental, 'number' | 'status' | 'receipt'>,
  placedAt = Date.now(),
  payBy = fromNow(minutes(15)),
) {
  const { id, memberId, subsiteId, service } = wanted
  const number = orderNumberOf(id, placedAt)
  const rental: Rental = { ...wanted, number, status: service.deposit ? 'CREATE' : 'PAYMENT' }
  if (service.deposit) {
    rental.receipt = openReceipt({
      memberId,
      orders: [{ id, number, subsiteId }],
      amount: service.deposit,
      businessType: 'VIRTUAL_ORDER',
      modes: ['CHINA_UMS_WECHAT_APP_PAY', 'CHINA_UMS_ALIPAY_APP_PAY'],
      expiresAt: payBy,
      onPaid: () => (rental.status = 'PAYMENT'),
      onClosed: () => release(rental),
    })
  }
  rentals.unshift(rental)
  return rental
}

export function cancelRental(rental: Rental) {
  if (rental.status === 'CANCEL') refuse(28006, '预约已取消，请勿重复操作')
  if (rental.status === 'RECEIVE' || rental.status === 'CLOSE') refuse(28007, '物品已领取，无法取消预约')
  if (rental.receipt?.state === 'open') return closeReceipt(rental.receipt, '取消预约')
  if (rental.receipt) refundReceipt(rental.receipt)
  release(rental)
}
