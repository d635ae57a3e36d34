import Big from 'big.js'

import { OrganizationType, PaymentMode } from '@/common/enums/payment'
import type { PaymentReceipt } from '@/store/records/payment'

/** One part of a receipt that the mall pays from what it keeps for the member: the card, or balance coupons. */
export interface VirtualPayment {
  paymentMode: PaymentMode
  name: string
  paymentAmount: number
  extendJsonParams?: string
}

/** What the member wants the card and the coupons to pay. */
export interface Choice {
  cardAmount: number
  couponAmount: number
}

export const sumOf = (amounts: (number | null | undefined)[]) =>
  amounts.reduce<Big>((sum, amount) => sum.plus(amount ?? 0), new Big(0)).toNumber()

const minus = (amount: number, ...parts: (number | null | undefined)[]) =>
  new Big(amount).minus(sumOf(parts)).toNumber()

export const paidBillOf = (receipt: PaymentReceipt, mode: PaymentMode) =>
  receipt.paymentBills?.find((bill) => bill.paid && bill.paymentMode === mode)

/** A payment that has succeeded counts, also while the receipt does not tell of it. */
export function withPayments(receipt: PaymentReceipt, payments: VirtualPayment[]): PaymentReceipt {
  const bills = payments
    .filter(({ paymentMode }) => !paidBillOf(receipt, paymentMode))
    .map(({ paymentMode, paymentAmount }) => ({ paymentMode, paid: true, paidAmount: paymentAmount }))
  return {
    ...receipt,
    totalPaidAmount: sumOf([receipt.totalPaidAmount, ...bills.map((bill) => bill.paidAmount)]),
    paymentBills: [...(receipt.paymentBills ?? []), ...bills],
  }
}

/** How a virtual mode stands on the receipt. */
export interface VirtualShare {
  paymentMode: PaymentMode
  name: string
  /** It has paid, and cannot pay again. */
  used: boolean
  /** What it has paid, or is to pay. */
  useAmount: number
}

function shareOf(
  receipt: PaymentReceipt,
  paymentMode: PaymentMode,
  chosen: number,
): VirtualShare | undefined {
  const offer = receipt.availablePaymentModes?.find((mode) => mode.paymentMode === paymentMode)
  const bill = paidBillOf(receipt, paymentMode)
  return (
    offer && {
      paymentMode,
      name: offer.paymentModeName ?? '',
      used: !!bill,
      useAmount: bill?.paidAmount ?? chosen,
    }
  )
}

const unpaidOf = (share?: VirtualShare) => (share && !share.used ? share.useAmount : 0)

/** Shares out what is left to pay: the card, the balance coupons, and cash for the rest. */
export function splitReceipt(receipt: PaymentReceipt, { cardAmount, couponAmount }: Choice) {
  const card = shareOf(receipt, PaymentMode.BalanceCard, cardAmount)
  const coupons = shareOf(receipt, PaymentMode.BalanceCouponPay, couponAmount)
  const totalAmount = minus(receipt.totalPayableAmount ?? 0, receipt.totalPaidAmount)
  const virtualLimit = Math.max(minus(totalAmount, receipt.minOnlinePaymentAmount), 0)
  return {
    card,
    coupons,
    totalAmount,
    /** The most that card and coupons may pay together. */
    virtualLimit,
    cardLimit: Math.max(minus(virtualLimit, unpaidOf(coupons)), 0),
    otherPayAmount: unpaidOf(card),
    cashAmount: minus(totalAmount, unpaidOf(card), unpaidOf(coupons)),
    /** In the order in which they pay. */
    due: [card, coupons].filter((share): share is VirtualShare => unpaidOf(share) > 0),
  }
}

/** The mall in whose name codes are sent. */
export function getMiniSubsiteId({ orderInfos }: PaymentReceipt) {
  const ids = (orderInfos ?? []).flatMap(({ organizationType, organization }) => {
    const id = organizationType === OrganizationType.Subsite ? organization?.id : organization?.subsiteId
    return id == null ? [] : [Number(id)]
  })
  return ids.length ? String(Math.min(...ids)) : ''
}
