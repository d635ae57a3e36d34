import { fromNow, minutes, type Moment } from '../../clock'
import { availabilityOf, type Goods } from '../../goods/records/goods'
import { countFrom } from '../../ids'
import { levelOf } from '../../member/memberCardLevel'
import { memberById } from '../../member/members'
import { checkPurchase } from '../../orders/records/orders'
import { type Price, priceOf } from '../../promotions/records/priceOf'
import { refuse } from '../../wire'

/** One row of a member's cart. */
export interface CartLine {
  id: number
  memberId: number
  goods: Goods
  /** Pieces, or grams. */
  quantity: number
  isSelected: boolean
  /** It was added in a flash sale, and is kept at that price until `payBy`. */
  flashSale?: { id: number; payBy: Moment }
}

let lines: CartLine[] = []
const nextLineId = countFrom(9001)
/** The products taken of a promotion's presents, by member, mall and promotion. */
const chosenPresents = new Map<string, number[]>()
const presentKey = (memberId: number, subsiteId: number, promotionId: number) =>
  [memberId, subsiteId, promotionId].join()

/** The newest first. */
export const cartLinesOf = (memberId: number, subsiteId: number) =>
  lines.filter((line) => line.memberId === memberId && line.goods.subsiteId === subsiteId)

export const priceFor = (memberId: number, goods: Goods): Price =>
  priceOf(goods, { levelId: levelOf(memberById(memberId)).id })

/** Why a row can no longer be bought. */
export function invalidReasonOf({ goods, flashSale }: CartLine) {
  if (flashSale && flashSale.payBy <= Date.now()) return '秒杀付款时间已过'
  const availability = availabilityOf(goods)
  if (availability === 'offShelf') return '商品已下架'
  return availability === 'soldOut' ? '商品已售罄' : undefined
}

export const canBeSelected = (line: CartLine) =>
  !invalidReasonOf(line) && availabilityOf(line.goods) === 'onSale'

/** What a checkout without an order type is made of. */
export const selectedLinesOf = (memberId: number, subsiteId: number) =>
  cartLinesOf(memberId, subsiteId).filter((line) => line.isSelected && canBeSelected(line))

/** A weighed item is one piece. */
export const piecesIn = (rows: Pick<CartLine, 'goods' | 'quantity'>[]) =>
  rows.reduce((pieces, { goods, quantity }) => pieces + (goods.product.type === 'WEIGHT' ? 1 : quantity), 0)

/** Goods that go on sale later may wait in the cart. */
export function checkCartQuantity(memberId: number, goods: Goods, quantity: number) {
  if (availabilityOf(goods) !== 'notYetOnSale') checkPurchase(memberId, goods, quantity)
  else if (!Number.isInteger(quantity) || quantity < 1 || quantity > goods.stock)
    refuse(15004, '商品库存不足')
}

/** Without any check: seeds also hold what can no longer be bought. */
export function putInCart(memberId: number, goods: Goods, quantity: number) {
  const { type, activityId } = priceOf(goods)
  const line: CartLine = {
    id: nextLineId(),
    memberId,
    goods,
    quantity,
    isSelected: availabilityOf(goods) === 'onSale',
    flashSale: type === 'TIMELIMIT' ? { id: activityId!, payBy: fromNow(minutes(30)) } : undefined,
  }
  lines.unshift(line)
  return line
}

/** Adds to the row of the same goods, where there is one. */
export function addToCart(memberId: number, goods: Goods, quantity: number) {
  if (['GIFT', 'POINTS', 'VIRTUAL_COUPON'].includes(goods.product.type)) refuse(15010, '该商品不能加入购物车')
  if (!(quantity > 0)) refuse(15003, '未达到商品的起购数量')
  const held = cartLinesOf(memberId, goods.subsiteId).find((line) => line.goods === goods)
  const isKept = held && !invalidReasonOf(held)
  // A list's button asks for one, also of what is sold from 500 g or two pieces on.
  const { minimum = 1, weight } = goods.product
  const total = isKept ? held.quantity + Math.max(quantity, weight?.step ?? 1) : Math.max(quantity, minimum)
  checkCartQuantity(memberId, goods, total)
  if (isKept) return Object.assign(held, { quantity: total, isSelected: canBeSelected(held) })
  if (held) removeFromCart([held])
  return putInCart(memberId, goods, total)
}

/** Also what an order does with the rows that it was made of. */
export function removeFromCart(gone: Pick<CartLine, 'id'>[]) {
  lines = lines.filter((line) => !gone.some(({ id }) => id === line.id))
}

export const presentsChosenBy = (memberId: number, subsiteId: number, promotionId: number) =>
  chosenPresents.get(presentKey(memberId, subsiteId, promotionId)) ?? []

/** With no products it forgets the choice, as an order does that has taken its presents along. */
export function choosePresents(
  memberId: number,
  subsiteId: number,
  promotionId: number,
  productIds: number[],
) {
  chosenPresents.set(presentKey(memberId, subsiteId, promotionId), productIds)
}
