import type { Moment } from '../../clock'
import { countFrom } from '../../ids'
import { reduceInvoiceOf } from '../../invoices/records/invoices'
import { sum } from '../../money'
import type { Order } from '../../orders/records/order'
import { takeBackEarnings } from '../../orders/records/orders'
import { refundReceipt } from '../../payment/records/paymentReceipts'
import { credit } from '../../points/records/ledger'
import { type Application, nextStep } from './application'
import { type Chosen, refundOf, type Returnable } from './refunds'

export const afterSaleStatusNames = {
  AUDIT: '审核中',
  SEND_BACK: '待退货',
  REFUNDING: '退款中',
  FINISHED: '已完成',
  AFTER_SALE_CANCEL: '已取消',
}

export const sendBackModes = { courier: { id: 1, name: '快递寄回' }, store: { id: 3, name: '送回门店' } }

/** A member's application to give back goods of an order. */
export interface AfterSale extends Application {
  order: Order
  chosen: Chosen[]
  type: 'SALES_RETURN' | 'REFUND'
  status: keyof typeof afterSaleStatusNames
  contactName?: string
  contactPhone?: string
  sendBackMode?: number
  waybill?: { company: string; number: string; at: Moment }
  /** Yuan that the merchant adds for the freight, and keeps for damage to the goods. */
  freight?: number
  damage?: number
}

export const afterSales: AfterSale[] = []
export const nextAfterSaleId = countFrom(64_001)

/** The latest first. */
export const afterSalesWhere = (holds: (afterSale: AfterSale) => boolean) =>
  afterSales.filter(holds).sort((one, other) => other.appliedAt - one.appliedAt)

export const afterSalesOn = (orderId: number) => afterSalesWhere(({ order }) => order.id === orderId)

export const quantityIn = ({ chosen }: AfterSale, { id }: Returnable) =>
  chosen.find(({ item }) => item.id === id)?.quantity ?? 0

export const processQuantityOf = (item: Returnable) =>
  sum(afterSales.filter(({ status }) => status !== 'AFTER_SALE_CANCEL').map((each) => quantityIn(each, item)))

export const awaitsWaybill = ({ status, sendBackMode, waybill }: AfterSale) =>
  status === 'SEND_BACK' && sendBackMode === sendBackModes.courier.id && !waybill

/** The merchant agrees, takes the goods back, and pays. */
export function advanceAfterSale(afterSale: AfterSale, at: Moment) {
  const { status, type, order, chosen } = afterSale
  if (status === 'REFUNDING') {
    const { payout, points } = refundOf(order, chosen)
    refundReceipt(order.receipt, payout)
    credit(order, 'points', points, '售后退回')
    takeBackEarnings(order, payout, at)
    order.paidBack = sum([order.paidBack ?? 0, payout])
    reduceInvoiceOf(order, at)
    Object.assign(afterSale, { status: 'FINISHED', endedAt: at, nextStepAt: undefined })
    return
  }
  afterSale.passedAt ??= at
  afterSale.status = status === 'AUDIT' && type === 'SALES_RETURN' ? 'SEND_BACK' : 'REFUNDING'
  afterSale.nextStepAt = awaitsWaybill(afterSale) ? undefined : nextStep(at)
}
