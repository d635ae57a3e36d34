import type { Goods } from '../../goods/records/goods'
import type { SentId } from '../../ids'
import { levelOf } from '../../member/memberCardLevel'
import { memberById } from '../../member/members'
import { checkPurchase } from '../../orders/records/orders'
import { checkJoining } from '../../promotions/records/groupBuying'
import { presaleOf, presaleReservations, presaleStageOf } from '../../promotions/records/presales'
import { type Price, priceOf } from '../../promotions/records/priceOf'
import { refuse } from '../../wire'

/** What a member buys at once, past the cart. */
export interface Purchase {
  goods: Goods
  quantity: number
  /** Without it, the goods cost what they cost now. */
  price?: Price
  /** The points that one piece costs, where that is not what its product says. */
  points?: number
  /** As the app names it: "GROUP_BUYING", "RESERVE", "CREDIT_ESHOP", "BLIND_BOX", "BARGAIN". */
  orderType?: string
  activityId?: number
  groupId?: number
  /** What the checkout shows in place of the goods. */
  wrapping?: { name: string; picture?: string }
  /** Tells whoever began the purchase of the order that it has become. */
  onOrdered?: (orderId: number) => void
}

const purchases = new Map<number, Purchase>()

/** By order type: a subject that holds goods for a member tells them whenever a checkout names its activity. */
export const heldPurchases: Partial<Record<string, (memberId: number, activityId: SentId) => Purchase>> = {}

export const priceOfPurchase = (memberId: number, { goods, price, orderType }: Purchase) =>
  price ??
  priceOf(goods, {
    way: orderType === 'GROUP_BUYING' ? 'group' : undefined,
    levelId: levelOf(memberById(memberId)).id,
  })

function checkPresale(memberId: number, { product }: Goods) {
  const presale = presaleOf(product.id)
  if (!presale) return
  const stage = presaleStageOf(presale)
  if (stage === 'BUY_FINISH') return
  if (stage !== 'BUYING') refuse(15201, '抢购还未开始')
  if (presale.mode === 'RESERVE' && !presaleReservations.has(memberId, presale.id))
    refuse(15202, '仅限预约成功的会员购买')
}

/** The next checkout that names an order type is made of it. */
export function beginPurchase(memberId: number, purchase: Purchase) {
  const price = priceOfPurchase(memberId, purchase)
  if (purchase.orderType === 'GROUP_BUYING' && price.type !== 'GROUP_BUYING') refuse(15203, '拼团活动已结束')
  checkPresale(memberId, purchase.goods)
  checkPurchase(memberId, purchase.goods, purchase.quantity, price)
  if (purchase.groupId) checkJoining(memberById(memberId), purchase.groupId)
  purchases.set(memberId, purchase)
}

export const purchaseOf = (memberId: number) =>
  purchases.get(memberId) ?? refuse(15204, '结算信息已失效，请重新购买')

export const endPurchase = (memberId: number) => purchases.delete(memberId)
