import { dayText, type Moment } from '../../clock'
import { amountOf, type Goods, goodsById } from '../../goods/records/goods'
import { countFrom } from '../../ids'
import { minus, sum } from '../../money'
import type { PaymentReceipt } from '../../payment/records/paymentReceipts'
import { type Price, priceOf } from '../../promotions/records/priceOf'

export type OrderStatus = 'unpaid' | 'paid' | 'shipped' | 'received' | 'cancelled'

export interface OrderLine {
  id: number
  goods: Goods
  /** Pieces, or grams. */
  quantity: number
  /** As it was when the order was placed. */
  price: Price
  amount: number
  isReviewed?: boolean
}

export interface Parcel {
  id: number
  company: string
  number: string
  status: string
  lineIds: number[]
  /** The earliest first. None until the carrier has told of the parcel. */
  tracks?: { at: Moment; text: string }[]
}

export interface Delivery {
  /** Express, pick-up, city-wide. */
  modeId: 1001 | 1002 | 1004
  name?: string
  mobile?: string
  address?: string
  /** The time that the member chose, in words. */
  time?: string
  /** The same time, as the order's page is told it. */
  schedule?: Partial<
    Record<`delivery${'DateType' | 'Date' | `${'Start' | 'End'}${'Date' | 'Time'}`}`, string>
  >
}

/** What a checkout decides about an order. */
export interface OrderTerms {
  type:
    | 'ordinary'
    | 'presale'
    | 'groupBuying'
    | 'reserve'
    | 'blindBox'
    | 'InternalPurchase'
    | 'eStoredValueCard'
    | 'pStoredValueCard'
  delivery: Delivery
  freight: number
  promotionDiscount: number
  couponDiscount: number
  pointDiscount: number
  couponIds: number[]
  /** All that it takes from the ledger: for a discount, or as the price of its goods. */
  points: number
  remark?: string
  invoiceTitle?: string
  /** Who declares cross-border goods. */
  customs?: { name: string; number: string }
  activityId?: number
  /** The group to join; once it is paid, the group that it is in. */
  groupId?: number
}

export interface RefundRequest {
  status: 'WAITED' | 'PASSED' | 'REJECTED'
  at: Moment
  /** Why it was rejected. */
  refusal?: string
}

/** Goods of one merchant. */
export interface Order extends OrderTerms {
  id: number
  number: string
  memberId: number
  subsiteId: number
  merchantId: number
  status: OrderStatus
  lines: OrderLine[]
  receipt: PaymentReceipt
  parcels: Parcel[]
  placedAt: Moment
  paidAt?: Moment
  /** When its merchant means to send it. Seeded orders stay as they are. */
  shipsAt?: Moment
  shippedAt?: Moment
  receivedAt?: Moment
  cancelledAt?: Moment
  cancelReason?: string
  earnedPoints?: number
  /** Yuan that have been paid back for goods that were returned. */
  paidBack?: number
  isDeleted?: boolean
  /** The merchant has accepted it: from now on a cancel only asks for the money back. */
  isAudited?: boolean
  /** It is about to leave the warehouse, too late for a cancel. */
  isPacked?: boolean
  refund?: RefundRequest
  invoiceId?: number
}

export interface OrderDraft extends Partial<OrderTerms> {
  /** Without a price, a line costs what `priceOf` tells. */
  lines: { goodsId: number; quantity: number; price?: Price }[]
}

/** For orders of every subject: some paths serve several kinds, so their ids must not meet. */
export const nextOrderId = countFrom(50_001)
const nextLineId = countFrom(70_001)

export const orderNumberOf = (id: number, placedAt = Date.now()) =>
  dayText(placedAt).replaceAll('-', '') + String(id).padStart(8, '0')

export const isStoredValueCardOrder = ({ type }: Order) => type.endsWith('StoredValueCard')

export const goodsAmountOf = ({ lines }: Pick<Order, 'lines'>) => sum(lines.map(({ amount }) => amount))

export const payableOf = (order: Omit<Order, 'receipt'>) =>
  Math.max(
    0,
    minus(
      sum([goodsAmountOf(order), order.freight]),
      order.promotionDiscount,
      order.couponDiscount,
      order.pointDiscount,
    ),
  )

/** Weighed goods are one piece, whatever they weigh. */
export const piecesOf = ({ lines }: Order) =>
  sum(lines.map(({ goods, quantity }) => (goods.product.type === 'WEIGHT' ? 1 : quantity)))

/** An order as it would be: nothing is kept or spent yet. */
export function writeOrder(
  memberId: number,
  draft: OrderDraft,
  id = nextOrderId(),
  placedAt = Date.now(),
): Omit<Order, 'receipt'> {
  const way = draft.type === 'groupBuying' ? 'group' : undefined
  const lines = draft.lines.map(({ goodsId, quantity, price: agreed }) => {
    const goods = goodsById(goodsId)
    const price = agreed ?? priceOf(goods, { way })
    return { id: nextLineId(), goods, quantity, price, amount: amountOf(goods, quantity, price.value) }
  })
  const { subsiteId, merchantId } = lines[0]!.goods
  return {
    type: 'ordinary',
    delivery: { modeId: 1002 },
    freight: 0,
    promotionDiscount: 0,
    couponDiscount: 0,
    pointDiscount: 0,
    couponIds: [],
    points: 0,
    ...draft,
    id,
    number: orderNumberOf(id, placedAt),
    memberId,
    subsiteId,
    merchantId,
    status: 'unpaid',
    lines,
    parcels: [],
    placedAt,
  }
}
