import { fromNow, hours, minutes, type Moment } from '../../clock'
import { checkCoupons, refundCoupons, spendCoupons } from '../../coupons/records/coupons'
import { availabilityOf, type Goods } from '../../goods/records/goods'
import { type SentId, withId } from '../../ids'
import { memberById } from '../../member/members'
import { sum } from '../../money'
import {
  closeReceipt,
  openReceipt,
  type PaymentReceipt,
  refundReceipt,
  settleIfCovered,
} from '../../payment/records/paymentReceipts'
import { balanceOf, checkBalance, credit, debit } from '../../points/records/ledger'
import { bargains } from '../../promotions/records/bargains'
import { type FlashSale, flashSales } from '../../promotions/records/flashSales'
import {
  checkJoining,
  enterGroup,
  groupRuleOf,
  groups,
  placesLeftIn,
} from '../../promotions/records/groupBuying'
import { presales } from '../../promotions/records/presales'
import { type Price, priceOf } from '../../promotions/records/priceOf'
import { refuse } from '../../wire'
import { type Order, type OrderDraft, type OrderLine, payableOf, writeOrder } from './order'

export const orders: Order[] = []

/** The latest first. */
export const ordersOf = (memberId: number) =>
  orders
    .filter((order) => order.memberId === memberId && !order.isDeleted)
    .sort((one, other) => other.placedAt - one.placedAt)

export const orderOf = (memberId: number, id: SentId) =>
  withId(ordersOf(memberId), id) ?? refuse(404, '订单不存在', 404)

/** Those that are paid together. */
export const ordersOn = (receipt: PaymentReceipt) => orders.filter((order) => order.receipt === receipt)

/** Accepted orders that were paid together ask for their money back together. */
export const refundedWith = (order: Order) =>
  order.isAudited ? ordersOn(order.receipt).filter(({ status }) => status === 'paid') : [order]

export const awaitsReview = ({ status, lines }: Order) =>
  status === 'received' && lines.some((line) => !line.isReviewed)

const boughtBy = (memberId: number, productId: number) =>
  sum(
    orders
      .filter((order) => order.memberId === memberId && order.status !== 'cancelled')
      .flatMap(({ lines }) => lines.filter(({ goods }) => goods.product.id === productId))
      .map(({ quantity }) => quantity),
  )

const sales: Partial<Record<Price['type'], FlashSale[]>> = { TIMELIMIT: flashSales, BARGAIN: bargains }

/** What sells only so many pieces at this price. */
const saleAt = ({ type, activityId }: Price) => withId(sales[type] ?? [], activityId)

/** How many a member may buy in all, at this price. */
export function limitOf(goods: Goods, price = priceOf(goods)) {
  const presale = price.type === 'PRESALE' ? withId(presales, price.activityId) : undefined
  return (saleAt(price) ?? presale)?.limit ?? goods.product.limit
}

/** Refuses what a member cannot buy now: for the cart, for buying at once, and for the order. */
export function checkPurchase(memberId: number, goods: Goods, quantity: number, price = priceOf(goods)) {
  const { id, minimum = 1 } = goods.product
  const availability = availabilityOf(goods)
  if (availability === 'offShelf') refuse(15001, '商品已下架')
  if (availability === 'notYetOnSale') refuse(15002, '商品还未开售')
  if (!Number.isInteger(quantity) || quantity < minimum) refuse(15003, '未达到商品的起购数量')
  const sale = saleAt(price)
  if (quantity > Math.min(goods.stock, sale ? sale.stock - sale.sold : Infinity))
    refuse(15004, '商品库存不足')
  const limit = limitOf(goods, price)
  if (limit && boughtBy(memberId, id) + quantity > limit) refuse(15005, `该商品每人限购${limit}件`)
}

function moveStock(lines: OrderLine[], direction: 1 | -1) {
  for (const { goods, quantity, price } of lines) {
    goods.stock += direction * quantity
    const sale = saleAt(price)
    if (sale) sale.sold -= direction * quantity
  }
}

/** Long enough to try a cancel or a refund first. */
const PACKING_TIME = minutes(10)

function markPaid(order: Order) {
  Object.assign(order, { status: 'paid', paidAt: Date.now(), shipsAt: fromNow(PACKING_TIME) })
  const rule = order.type === 'groupBuying' && groupRuleOf(order.lines[0]!.goods.product.id)
  if (rule) order.groupId = enterGroup(order.memberId, rule.id, order.groupId).id
}

/** Stock, coupons, points and the place in a group go back. */
function markCancelled(order: Order, reason: string) {
  const group = order.paidAt ? withId(groups, order.groupId) : undefined
  if (group) group.memberIds = group.memberIds.filter((id) => id !== order.memberId)
  if (group && !group.memberIds.length) group.endsAt = Date.now()
  Object.assign(order, { status: 'cancelled', cancelledAt: Date.now(), cancelReason: reason })
  moveStock(order.lines, 1)
  refundCoupons(order.memberId, order.couponIds)
  credit(order, 'points', order.points, '订单取消退回')
}

export type ReceiptTerms = Partial<Pick<PaymentReceipt, 'modes' | 'minimumCash' | 'expiresAt'>>

/** Keeps written orders of one member, with one receipt for them all. */
export function keepOrders(written: Omit<Order, 'receipt'>[], terms: ReceiptTerms = {}) {
  const receipt: PaymentReceipt = openReceipt({
    memberId: written[0]!.memberId,
    orders: written.map(({ id, number, subsiteId, merchantId }) => ({ id, number, subsiteId, merchantId })),
    amount: sum(written.map(payableOf)),
    onPaid: () => ordersOn(receipt).forEach(markPaid),
    onClosed: (reason) => ordersOn(receipt).forEach((order) => markCancelled(order, reason)),
    ...terms,
  })
  orders.push(...written.map((order) => ({ ...order, receipt })))
  return { receipt, orders: ordersOn(receipt) }
}

/** One draft for each merchant. Stock, coupons and points are spent for all of them, or for none. */
export function placeOrders(memberId: number, drafts: OrderDraft[], terms?: ReceiptTerms) {
  if (!drafts.length || drafts.some(({ lines }) => !lines.length)) refuse(15006, '请选择商品')
  const written = drafts.map((draft) => writeOrder(memberId, draft))
  const lines = written.flatMap((order) => order.lines)
  for (const { goods, price } of lines) {
    const quantity = sum(lines.filter((line) => line.goods === goods).map((line) => line.quantity))
    checkPurchase(memberId, goods, quantity, price)
  }
  // One coupon may serve several merchants' orders.
  const couponIds = [...new Set(written.flatMap((order) => order.couponIds))]
  checkCoupons(memberId, couponIds)
  for (const order of written) {
    const inThatMall = written.filter(({ subsiteId }) => subsiteId === order.subsiteId)
    checkBalance(order, 'points', sum(inThatMall.map(({ points }) => points)))
    if (order.groupId) checkJoining(memberById(memberId), order.groupId)
  }

  moveStock(lines, -1)
  spendCoupons(memberId, couponIds)
  for (const order of written) debit(order, 'points', order.points, '订单抵扣')
  const placed = keepOrders(written, terms)
  settleIfCovered(placed.receipt)
  return placed
}

/** An unpaid order takes those with it that are to be paid together. A paid one is refunded. */
export function cancelOrder(order: Order, reason = '不想要了') {
  if (order.status === 'cancelled') refuse(15011, '订单已取消')
  if (order.status === 'unpaid') return closeReceipt(order.receipt, reason)
  if (order.status !== 'paid') refuse(13000, '订单已发货，如需退款请申请售后')
  refundReceipt(order.receipt, payableOf(order))
  markCancelled(order, reason)
}

/** In one parcel, with as much of its way as it has come by now. */
export function shipOrder(order: Order, at: Moment) {
  const tracks = [
    { at, text: '包裹已从杭州仓发出' },
    { at: at + hours(13), text: '快递员小陈正在为您派送，请保持电话畅通' },
  ].filter((track) => track.at <= Date.now())
  Object.assign(order, { status: 'shipped', shippedAt: at })
  order.parcels.push({
    id: order.id * 10 + order.parcels.length,
    company: '澜枫速运',
    number: `LF${order.number}`,
    status: tracks.length > 1 ? '派送中' : '运输中',
    lineIds: order.lines.map(({ id }) => id),
    tracks,
  })
}

function canBeSent({ status, delivery, refund, groupId }: Order) {
  const group = withId(groups, groupId)
  const awaitsGroup = !!group && placesLeftIn(group) > 0
  return status === 'paid' && delivery.modeId !== 1002 && refund?.status !== 'WAITED' && !awaitsGroup
}

/** The merchants send what has fallen due. What the member picks up stays in the shop. */
export function shipDueOrders() {
  for (const order of orders) {
    if (order.shipsAt && order.shipsAt <= Date.now() && canBeSent(order)) shipOrder(order, order.shipsAt)
  }
}

export function markReceived(order: Order, at = Date.now()) {
  Object.assign(order, { status: 'received', receivedAt: at, earnedPoints: Math.floor(payableOf(order)) })
  for (const parcel of order.parcels) {
    parcel.status = '已签收'
    parcel.tracks = [...(parcel.tracks ?? []), { at, text: '包裹已签收，感谢您的惠顾' }]
  }
}

/** Each yuan earns a point and counts towards the level. It tells the points. */
export function receiveOrder(order: Order) {
  const isPickedUp = order.status === 'paid' && order.delivery.modeId === 1002
  if (order.status !== 'shipped' && !isPickedUp) refuse(15012, '当前订单不能确认收货')
  markReceived(order)
  const earned = order.earnedPoints ?? 0
  const member = memberById(order.memberId)
  member.experience += earned
  member.purchases++
  credit(order, 'points', earned, '购物得积分')
  return earned
}

/** Yuan that go back to the member no longer count. Points that are spent already stay spent. */
export function takeBackEarnings(order: Order, refunded: number, at: Moment) {
  if (!order.earnedPoints) return
  const earned = Math.floor(refunded)
  const member = memberById(order.memberId)
  member.experience = Math.max(0, member.experience - earned)
  credit(order, 'points', -Math.min(earned, balanceOf(order, 'points')), '退货扣回', at)
}
