import { productById } from '../../goods/records/goods'
import type { Product } from '../../goods/records/product'
import { minus, sum, times } from '../../money'
import type { Order, OrderLine } from '../../orders/records/order'

/** A present that came with an order: yuan of a coupon, or points. What is spent of it costs `deduction` yuan. */
export interface Present {
  kind: 'COUPON' | 'POINT'
  value: number
  spent?: number
  deduction?: number
}

/** What only a refund needs to know of an order. */
export interface RefundTerms {
  isWholeOnly?: boolean
  /** Its sets go back whole, and not part by part. */
  hasWholeSets?: boolean
  /** Yuan of the payable amount that were paid in this way. */
  gold?: number
  giftCard?: number
  presents?: Present[]
}

export const refundTerms = new Map<number, RefundTerms>()
export const refundTermsOf = ({ id }: Order) => refundTerms.get(id) ?? {}

/** A line, or one part of a set. Weighed goods are one piece. */
export interface Returnable {
  id: number
  line: OrderLine
  product: Product
  picture?: string
  styleName?: string
  quantity: number
  amount: number
}

export interface Chosen {
  item: Returnable
  quantity: number
}

export function returnablesOf(line: OrderLine): Returnable[] {
  const { id, amount, quantity } = line
  const { product, picture, styleName } = line.goods
  if (!product.parts)
    return [
      { id, line, product, picture, styleName, amount, quantity: product.type === 'WEIGHT' ? 1 : quantity },
    ]
  const pieces = sum(product.parts.map((part) => part.quantity))
  return product.parts.map((part, index) => ({
    id: id * 100 + index,
    line,
    product: productById(part.productId),
    picture: productById(part.productId).pictures[0],
    quantity: part.quantity * quantity,
    amount: times(amount, part.quantity / pieces),
  }))
}

export const allOf = (lines: OrderLine[]): Chosen[] =>
  lines.flatMap(returnablesOf).map((item) => ({ item, quantity: item.quantity }))

export const paidBy = ({ receipt }: Order, mode: 'BALANCE_CARD' | 'BALANCE_COUPON_PAY') =>
  sum(receipt.bills.filter((bill) => bill.mode === mode).map(({ amount }) => amount))

/** Every discount and every means of payment comes back by the share that the chosen goods have in the order. */
export function refundOf(order: Order, chosen: Chosen[]) {
  const goodsAmount = sum(order.lines.map(({ amount }) => amount))
  const weigh = (items: Chosen[]) =>
    sum(
      items.map(({ item, quantity }) => (goodsAmount ? (item.amount * quantity) / item.quantity : quantity)),
    )
  const share = weigh(chosen) / weigh(allOf(order.lines))
  const part = (value = 0) => times(value, share)
  const terms = refundTermsOf(order)

  const coupon = part(order.couponDiscount)
  const pointAmount = part(order.pointDiscount)
  const gold = part(terms.gold)
  const total = part(minus(goodsAmount, order.promotionDiscount))
  const paid = Math.max(0, minus(total, coupon, pointAmount, gold))
  const balanceCoupon = times(paid, paidBy(order, 'BALANCE_COUPON_PAY') / (order.receipt.amount || 1))
  const presents = (terms.presents ?? []).map(({ kind, value, spent, deduction }) => ({
    kind,
    value: part(value),
    spent: part(spent),
    deduction: part(deduction),
  }))
  const deduction = sum(presents.map((present) => present.deduction))
  return {
    total,
    coupon,
    points: part(order.points),
    pointAmount,
    gold,
    balanceCoupon,
    cash: minus(paid, balanceCoupon),
    payout: Math.max(0, minus(paid, deduction)),
    presents,
    deduction,
  }
}
