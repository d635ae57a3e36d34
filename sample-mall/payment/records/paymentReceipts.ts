import { fromNow, minutes, type Moment } from '../../clock'
import { refundCouponBalance, spendCouponBalance } from '../../coupons/records/balanceCoupons'
import { countFrom, type SentId, withId } from '../../ids'
import { minus, sum } from '../../money'
import { credit, debit, type Owner } from '../../points/records/ledger'
import { refuse } from '../../wire'

export const paymentModeNames = {
  CHINA_UMS_WECHAT_APP_PAY: '微信支付',
  CHINA_UMS_ALIPAY_APP_PAY: '支付宝支付',
  WECHAT_MINI_PROGRAM_PAY: '微信小程序支付',
  BALANCE_CARD: '储值卡',
  BALANCE_COUPON_PAY: '余额券',
  CHINA_MERCHANTS_BANK_TRANS_FER_PAY: '银行转账',
}

export type PaymentMode = keyof typeof paymentModeNames

export const usualModes: PaymentMode[] = [
  'CHINA_UMS_WECHAT_APP_PAY',
  'CHINA_UMS_ALIPAY_APP_PAY',
  'BALANCE_CARD',
  'BALANCE_COUPON_PAY',
]

interface Purse {
  spend: (owner: Owner, amount: number, couponIds?: number[]) => void
  refund: (owner: Owner, amount: number) => void
}

/** The modes that pay from what the mall keeps for the member. The others are cash. */
const purses: Partial<Record<PaymentMode, Purse>> = {
  BALANCE_CARD: {
    spend: (owner, amount) => debit(owner, 'storedValue', amount, '订单支付'),
    refund: (owner, amount) => credit(owner, 'storedValue', amount, '订单退款'),
  },
  BALANCE_COUPON_PAY: {
    spend: ({ memberId }, amount, couponIds) => spendCouponBalance(memberId, amount, undefined, couponIds),
    refund: ({ memberId }, amount) => refundCouponBalance(memberId, amount),
  },
}

/** What is to be paid for one order, or for several together, of whichever subject. */
export interface PaymentReceipt {
  id: number
  memberId: number
  businessType: 'SALES_ORDER' | 'VIRTUAL_ORDER' | 'CARPARK_ORDER'
  orders: { id: number; number: string; subsiteId: number; merchantId?: number }[]
  amount: number
  /** The part that only cash can pay. */
  minimumCash: number
  /** The most that balance coupons may pay. */
  mostByCoupons?: number
  modes: PaymentMode[]
  /** It is offered, and then refuses. */
  failingMode?: PaymentMode
  bills: { mode: PaymentMode; amount: number; refunded: number; at: Moment }[]
  expiresAt: Moment
  state: 'open' | 'paid' | 'closed'
  /** How the subject that opened it learns what became of it. One of them is called, once. */
  onPaid?: () => void
  onClosed?: (reason: string) => void
}

type NewReceipt = Pick<PaymentReceipt, 'memberId' | 'orders' | 'amount'> & Partial<Omit<PaymentReceipt, 'id'>>

export const paymentReceipts: PaymentReceipt[] = []
const nextId = countFrom(9001)

/** A receipt over 0 stays open too, until `settleIfCovered` is called: its orders may not know it yet. */
export function openReceipt(wanted: NewReceipt) {
  const receipt: PaymentReceipt = {
    id: nextId(),
    businessType: 'SALES_ORDER',
    minimumCash: 0,
    modes: usualModes,
    bills: [],
    expiresAt: fromNow(minutes(30)),
    state: 'open',
    ...wanted,
  }
  paymentReceipts.push(receipt)
  return receipt
}

export function receiptOf(memberId: number, id: SentId) {
  const receipt = withId(paymentReceipts, id)
  return receipt?.memberId === memberId ? receipt : refuse(404, '支付单不存在', 404)
}

const ownerOf = ({ memberId, orders }: PaymentReceipt): Owner => ({
  memberId,
  subsiteId: orders[0]!.subsiteId,
})

export const receiptOfOrderNumber = (number: string) =>
  paymentReceipts.find(({ orders }) => orders.some((order) => order.number === number)) ??
  refuse(404, '支付单不存在', 404)

export const paidOn = ({ bills }: PaymentReceipt) => sum(bills.map(({ amount }) => amount))

export const leftToPayOn = (receipt: PaymentReceipt) => minus(receipt.amount, paidOn(receipt))

export function paidTypeOf({ state, bills }: PaymentReceipt) {
  if (state === 'paid') return 'PAID'
  return bills.length ? 'PARTIAL_PAYMENT' : 'UNPAID'
}

export function settleIfCovered(receipt: PaymentReceipt) {
  if (receipt.state !== 'open' || leftToPayOn(receipt) > 0) return
  receipt.state = 'paid'
  receipt.onPaid?.()
}

/** The mini program takes every payment: the app turns to it when nothing else is offered. */
export function checkPayable(receipt: PaymentReceipt, mode: PaymentMode) {
  closeExpiredReceipts()
  if (receipt.state === 'paid') refuse(18001, '订单已支付，请勿重复支付')
  if (receipt.state === 'closed') refuse(18002, '订单已关闭')
  if (mode !== 'WECHAT_MINI_PROGRAM_PAY' && !receipt.modes.includes(mode)) refuse(18003, '不支持该支付方式')
  if (receipt.bills.some((bill) => bill.mode === mode)) refuse(18004, '该支付方式已支付')
}

/** Without an amount, it pays all that is left. */
export function payReceipt(
  receipt: PaymentReceipt,
  mode: PaymentMode,
  amount = leftToPayOn(receipt),
  couponIds?: number[],
) {
  checkPayable(receipt, mode)
  const purse = purses[mode]
  const most = minus(leftToPayOn(receipt), purse ? receipt.minimumCash : 0)
  if (!(amount > 0 && amount <= most)) refuse(18005, '支付金额有误')
  purse?.spend(ownerOf(receipt), amount, couponIds)
  receipt.bills.push({ mode, amount, refunded: 0, at: Date.now() })
  settleIfCovered(receipt)
}

/** Money goes back the way it came, and never more than came. */
export function refundReceipt(receipt: PaymentReceipt, amount = paidOn(receipt)) {
  let rest = amount
  for (const bill of receipt.bills) {
    const part = Math.min(rest, minus(bill.amount, bill.refunded))
    purses[bill.mode]?.refund(ownerOf(receipt), part)
    bill.refunded = sum([bill.refunded, part])
    rest = minus(rest, part)
  }
}

/** Ends a receipt that is not paid in full; what was paid on it goes back. */
export function closeReceipt(receipt: PaymentReceipt, reason: string) {
  if (receipt.state !== 'open') return
  receipt.state = 'closed'
  refundReceipt(receipt)
  receipt.onClosed?.(reason)
}

/** The mall has no timers: it does this before it answers a call. */
export function closeExpiredReceipts() {
  for (const receipt of paymentReceipts) {
    if (receipt.expiresAt <= Date.now()) closeReceipt(receipt, '超时未支付')
  }
}
