import type { Moment } from '../../clock'
import { countFrom, type SentId, withId } from '../../ids'
import { minus, sum } from '../../money'
import { type Order, payableOf } from '../../orders/records/order'
import type { CarparkOrder } from '../../parking/records/carparkOrders'
import { tillAmountOf, type TillReceipt } from '../../receipts/records/tillReceipts'
import { refuse } from '../../wire'

export interface Buyer {
  type: 'PERSONAL' | 'COMPANY'
  name: string
  taxNo?: string
  address?: string
  phone?: string
  bank?: string
  bankAccount?: string
  email?: string
}

/** What the member fills in. */
export interface Application {
  invoiceType?: string
  content?: string
  buyer: Buyer
}

/** What an invoice is made for. */
interface Subject {
  memberId: number
  subsiteId: number
  orderType: 'NORMAL' | 'PARKING' | 'POS_RECEIPT'
  orderIds: number[]
  amount: number
}

export interface InvoiceTerms extends Application {
  id?: number
  appliedAt?: Moment
  /** How long it takes to be issued. */
  takes?: number
  /** It was asked for with this order, and waits until that is received. */
  awaits?: Order
  /** The first invoice of its chain. */
  originalId?: number
  /** Why it cannot be issued. */
  failure?: string
  isRedFlushed?: boolean
  sheets?: number
}

export interface Invoice extends Subject, InvoiceTerms {
  id: number
  appliedAt: Moment
  takes: number
  readonly status: string
}

const USUAL_WAIT = 30_000
const nextId = countFrom(9501)

/** The earliest first. */
const invoices: Invoice[] = []

export function issuedAtOf({ failure, awaits, appliedAt, takes }: Invoice) {
  const at = (awaits ? (awaits.receivedAt ?? Infinity) : appliedAt) + takes
  return !failure && at <= Date.now() ? at : undefined
}

function statusOf(invoice: Invoice) {
  const { isRedFlushed, failure, awaits, originalId } = invoice
  if (isRedFlushed || awaits?.status === 'cancelled') return 'RED_FLUSHED'
  if (failure) return 'INVOICING_FAILED'
  if (awaits && !awaits.receivedAt) return 'NOT_INVOICED'
  if (issuedAtOf(invoice)) return originalId ? 'CHANGED' : 'INVOICED'
  return originalId ? 'CHANGING' : 'INVOICING'
}

function keepInvoice(subject: Subject, terms: InvoiceTerms) {
  const invoice: Invoice = {
    id: nextId(),
    appliedAt: Date.now(),
    takes: USUAL_WAIT,
    ...subject,
    ...terms,
    status: 'NOT_INVOICED',
  }
  // A getter beside a spread would be read at once by the compiler of the tests.
  Object.defineProperty(invoice, 'status', { get: () => statusOf(invoice) })
  invoices.push(invoice)
  return invoice
}

const findInvoice = (id: SentId) => withId(invoices, id)

export function invoiceOf(memberId: number, id: SentId) {
  const invoice = findInvoice(id)
  return invoice?.memberId === memberId ? invoice : refuse(404, '发票不存在', 404)
}

const chainOf = ({ id, originalId }: Invoice) => originalId ?? id

export const latestOfChain = (invoice: Invoice) =>
  invoices.findLast((other) => chainOf(other) === chainOf(invoice))!

/** The latest of each chain, the latest application first. */
export const invoicesOf = (memberId: number) =>
  invoices
    .filter((invoice) => invoice.memberId === memberId && latestOfChain(invoice) === invoice)
    .sort((one, other) => other.appliedAt - one.appliedAt)

export function invoiceOfOrder({ invoiceId }: Order) {
  const invoice = findInvoice(invoiceId)
  return invoice && latestOfChain(invoice)
}

/** Freight is not invoiced, nor is what has been paid back. */
export const invoiceAmountOf = (order: Order) =>
  Math.max(0, minus(payableOf(order), order.freight, order.paidBack ?? 0))

export function invoiceOrder(order: Order, terms: InvoiceTerms) {
  const { id, memberId, subsiteId } = order
  const invoice = keepInvoice(
    { memberId, subsiteId, orderType: 'NORMAL', orderIds: [id], amount: invoiceAmountOf(order) },
    terms,
  )
  Object.assign(order, { invoiceId: invoice.id, invoiceTitle: terms.buyer.name })
  return invoice
}

export function invoiceParking(orders: CarparkOrder[], terms: InvoiceTerms) {
  const { memberId, subsiteId } = orders[0]!
  const orderIds = orders.map(({ id }) => id)
  const amount = sum(orders.map(({ payAmount }) => payAmount))
  const invoice = keepInvoice({ memberId, subsiteId, orderType: 'PARKING', orderIds, amount }, terms)
  for (const order of orders) order.invoiceId = invoice.id
  return invoice
}

/** A receipt that was nobody's becomes this member's. */
export function invoiceReceipt(memberId: number, receipt: TillReceipt, terms: InvoiceTerms) {
  const { id, subsiteId } = receipt
  const invoice = keepInvoice(
    { memberId, subsiteId, orderType: 'POS_RECEIPT', orderIds: [id], amount: tillAmountOf(receipt) },
    terms,
  )
  Object.assign(receipt, { memberId, invoice })
  return invoice
}

/** Once, and never a till receipt's. A change that has failed may be tried again. */
export const canChange = ({ orderType, status, originalId }: Invoice) =>
  orderType !== 'POS_RECEIPT' && (status === 'INVOICED' || (status === 'INVOICING_FAILED' && !!originalId))

export function changeInvoice(invoice: Invoice, terms: InvoiceTerms) {
  if (!canChange(invoice)) refuse(20002, '该发票不支持换开')
  const { memberId, subsiteId, orderType, orderIds, amount } = invoice
  invoice.isRedFlushed = true
  return keepInvoice(
    { memberId, subsiteId, orderType, orderIds, amount },
    { ...terms, originalId: chainOf(invoice) },
  )
}

/** After a return, an issued invoice is taken back, and another is written for what the member has kept. */
export function reduceInvoiceOf(order: Order, at: Moment) {
  const invoice = invoiceOfOrder(order)
  if (!invoice || invoice.isRedFlushed) return
  const amount = invoiceAmountOf(order)
  if (amount > 0 && !issuedAtOf(invoice)) {
    invoice.amount = amount
    return
  }
  invoice.isRedFlushed = true
  const { memberId, subsiteId, orderType, orderIds, invoiceType, content, buyer } = invoice
  if (amount > 0)
    keepInvoice(
      { memberId, subsiteId, orderType, orderIds, amount },
      { invoiceType, content, buyer, appliedAt: at, originalId: chainOf(invoice) },
    )
}

export function correctInvoice(invoice: Invoice, application: Application) {
  if (!['NOT_INVOICED', 'INVOICING_FAILED'].includes(invoice.status))
    refuse(20003, '发票已在开具中，无法修改')
  Object.assign(invoice, application, { failure: undefined, appliedAt: Date.now() })
}
