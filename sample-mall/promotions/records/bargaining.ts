import { type Help, helpRules, helps, helpsFor } from '../../campaigns/records/helps'
import type { Purchase } from '../../checkout/records/purchases'
import { isRunning, phaseOf } from '../../clock'
import { type Goods, goodsIdOf, goodsById, goodsOf } from '../../goods/records/goods'
import { countFrom, type SentId, withId } from '../../ids'
import { memberIds } from '../../member/memberIds'
import { minus, times } from '../../money'
import type { Order } from '../../orders/records/order'
import { orders } from '../../orders/records/orders'
import { refuse } from '../../wire'
import { type Bargain, bargainIds, bargains } from './bargains'

/** So many friends bring the price all the way down, each by the same amount. */
const FRIENDS = 2

/** The bargaining that a member has begun. */
export interface Bargaining {
  id: number
  bargain: Bargain
  memberId: number
  /** Those of the mall in which it was begun. */
  goods: Goods
  order?: Order
}

const nextId = countFrom(4301)
const bargainings: Bargaining[] = []

export const bargainById = (id: SentId) => withId(bargains, id) ?? refuse(404, '活动不存在', 404)
export const bargainingById = (id: SentId) => withId(bargainings, id) ?? refuse(404, '砍价不存在', 404)

export const bargainingOf = (memberId: number, { id }: Bargain) =>
  bargainings.find((one) => one.memberId === memberId && one.bargain.id === id)

export const helpsWith = ({ bargain, memberId }: Bargaining) => helpsFor('BARGAIN', bargain.id, memberId)

/** What each friend takes off the price. */
export const cutOf = ({ goods, bargain }: Bargaining) =>
  times(minus(goods.salesPrice, bargain.price), 1 / FRIENDS)

export const reachedPriceOf = (one: Bargaining) =>
  minus(one.goods.salesPrice, times(cutOf(one), helpsWith(one).length))

/** Whoever cancels the order may buy again. */
export function statusOf(one: Bargaining) {
  if (one.order && one.order.status !== 'cancelled') return 'FINISH'
  if (helpsWith(one).length >= FRIENDS) return 'SUCCESS'
  return isRunning(one.bargain) ? 'PROCESSING' : 'FAIL'
}

function checkBargain(bargain: Bargain) {
  const phase = phaseOf(bargain)
  if (phase !== 'running') refuse(400, phase === 'over' ? '活动已结束' : '活动未开始')
}

/** Whoever has begun already goes on with that. */
export function beginBargaining(memberId: number, id: SentId, subsiteId: number) {
  const bargain = bargainById(id)
  const begun = bargainingOf(memberId, bargain)
  if (begun) return begun
  checkBargain(bargain)
  const [goods] = goodsOf(bargain.productId, subsiteId)
  if (!goods || bargain.sold >= bargain.stock) refuse(400, '商品已售罄')
  const one = { id: nextId(), bargain, memberId, goods }
  bargainings.push(one)
  return one
}

helpRules.BARGAIN = ({ activityId, sharerId }: Help) => {
  const bargain = bargainById(activityId)
  const one = bargainingOf(sharerId, bargain) ?? refuse(404, '砍价不存在', 404)
  checkBargain(bargain)
  if (statusOf(one) !== 'PROCESSING') refuse(400, '好友已砍价成功')
}

/** One piece, for whose friends have brought its price down. */
export function purchaseOfBargain(memberId: number, id: SentId): Purchase {
  const bargain = bargainById(id)
  const one = bargainingOf(memberId, bargain)
  if (!one || statusOf(one) !== 'SUCCESS') refuse(15206, '砍价成功后才能以砍价价购买')
  return {
    goods: one.goods,
    quantity: 1,
    price: { type: 'BARGAIN', value: bargain.price, activityId: bargain.id },
    orderType: 'BARGAIN',
    activityId: bargain.id,
    onOrdered: (orderId) => void (one.order = withId(orders, orderId)),
  }
}

function seed(memberId: number, activityId: number, helperIds: number[]) {
  const bargain = bargainById(activityId)
  const goods = goodsById(goodsIdOf(bargain.productId))
  const one = { id: nextId(), bargain, memberId, goods }
  bargainings.push(one)
  for (const helperId of helperIds) helps.push({ kind: 'BARGAIN', activityId, sharerId: memberId, helperId })
  return one
}

/** 林夏 can finish it. */
export const bargainingOfGuBei = seed(memberIds.guBei, bargainIds.running, [memberIds.suXiaoman])
seed(memberIds.linXia, bargainIds.reached, [memberIds.guBei, memberIds.suXiaoman])
