/*
 * Keeps one open checkout for each member in memory and works out what it costs. openCheckout
 * fills it from a begun purchase or from the selected cart lines, and priceCheckout derives all
 * amounts from the choices stored in it. The order matters there: promotions and freight come
 * first, then coupons, then points, whose limit depends on what the coupons have left. Pricing
 * stores nothing, so a coupon or number of points that is no longer allowed is refused at the next
 * call, not dropped.
 */
import { type SentId, withId } from '../../ids'
import { merchantById } from '../../merchants/records/merchants'
import { minus, sum, times } from '../../money'
import { balanceOf, type Owner } from '../../points/records/ledger'
import { refuse } from '../../wire'
import { addressesOf } from './addresses'
import { type CartLine, selectedLinesOf } from './cart'
import { sumBaskets, type WantedLine } from './cartSums'
import {
  checkoutCouponsOf,
  couponObstacleOf,
  isForFreight,
  spreadCoupons,
  withoutClashes,
} from './checkoutCoupons'
import { deliveryModesOf, reaches } from './deliveryModes'
import { priceOfPurchase, type Purchase, purchaseOf } from './purchases'

/** What a member is about to order, and has chosen for it. Its amounts are counted anew for each answer. */
export interface Checkout extends Owner {
  /**
   * Where this is set, cartLines is empty.
   */
  purchase?: Purchase
  cartLines: CartLine[]
  addressId?: number
  /** By merchant. */
  modeIds: Map<number, number>
  couponIds: SentId[]
  points: number
  payMode: string
}

export const payModes = { ONLINE: '在线支付', WECHAT: '微信支付' }
export const leastPoints = 100
const yuanPerPoint = 0.01

/**
 * Keyed by member alone, so opening a checkout on another subsite replaces this one too.
 */
const checkouts = new Map<number, Checkout>()

/** It takes the place of the member's former one. */
export function openCheckout({ memberId, subsiteId }: Owner, isOfPurchase: boolean) {
  // purchaseOf refuses when nothing has been begun, so the cart never steps in for a missing
  // purchase.
  const purchase = isOfPurchase ? purchaseOf(memberId) : undefined
  // These are the cart's own row objects: a quantity that addToCart raises later also changes this
  // checkout.
  const cartLines = purchase ? [] : selectedLinesOf(memberId, subsiteId)
  if (!purchase && !cartLines.length) refuse(15006, '请先选择要结算的商品')
  const checkout: Checkout = {
    memberId,
    subsiteId: purchase?.goods.subsiteId ?? subsiteId,
    purchase,
    cartLines,
    addressId: addressesOf(memberId).find(({ usable }) => usable)?.id,
    modeIds: new Map(),
    couponIds: [],
    points: 0,
    payMode: 'ONLINE',
  }
  keepCheckout(checkout)
  return checkout
}

export const keepCheckout = (checkout: Checkout) => checkouts.set(checkout.memberId, checkout)
export const closeCheckout = ({ memberId }: Checkout) => checkouts.delete(memberId)
export const checkoutOf = (memberId: number) =>
  checkouts.get(memberId) ?? refuse(15204, '结算信息已失效，请重新购买')

export const pointPriceOf = ({ purchase }: Checkout) =>
  purchase?.points ?? purchase?.goods.product.points ?? 0

function basketsOf(checkout: Checkout) {
  const { memberId, subsiteId, purchase, cartLines, modeIds } = checkout
  // An address that has become unusable since it was chosen counts as none.
  const address = withId(
    addressesOf(memberId).filter(({ usable }) => usable),
    checkout.addressId,
  )
  // The price is settled here because sumBaskets would fall back on priceFor, which knows nothing
  // of group buying.
  const lines: WantedLine[] = purchase
    ? [{ ...purchase, price: priceOfPurchase(memberId, purchase) }]
    : cartLines
  const baskets = sumBaskets(memberId, lines).map((sums) => {
    const merchant = merchantById(sums.merchantId)
    const modes = deliveryModesOf(merchant)
    // Without a valid choice the merchant's first mode applies.
    const mode = withId(modes, modeIds.get(merchant.id)) ?? modes[0]!
    // The threshold looks at goods after promotions but before coupons: with 199 as the limit, 210
    // less a promotion of 20 still pays freight.
    const isFree = sums.payable >= (mode.freeFrom ?? Infinity) || pointPriceOf(checkout) > 0
    const freight = isFree || !reaches(mode, subsiteId, address) ? 0 : mode.freight
    return {
      ...sums,
      subsiteId,
      merchant,
      modes,
      mode,
      freight,
      freightDue: Math.max(0, minus(freight, sums.freightDiscount)),
    }
  })
  return { address, baskets }
}

/** Refuses coupons that the checkout does not take, and more points than it allows. */
export function priceCheckout(checkout: Checkout) {
  const { address, baskets: plain } = basketsOf(checkout)
  const takesDiscounts = !pointPriceOf(checkout) && checkout.purchase?.orderType !== 'BLIND_BOX'

  // With an empty list, any chosen coupon is refused below.
  const usable = takesDiscounts
    ? checkoutCouponsOf(checkout.memberId).filter((coupon) => !couponObstacleOf(coupon, plain))
    : []
  // The Set drops a coupon that is named twice, which could otherwise clash with itself.
  const coupons = [
    ...new Set(checkout.couponIds.map((id) => withId(usable, id) ?? refuse(15211, '所选优惠券不能用于本单'))),
  ]
  if (withoutClashes(coupons).length < coupons.length) refuse(15212, '所选优惠券不能同时使用')
  const shares = spreadCoupons(coupons, plain)

  const withCoupons = plain.map((basket) => {
    // Shares point at the basket objects in plain, so spreadCoupons has to be given these and not
    // copies.
    const own = shares.filter((share) => share.basket === basket)
    const off = (freight: boolean) =>
      sum(own.filter(({ coupon }) => isForFreight(coupon) === freight).map(({ value }) => value))
    // Points pay for half of the goods at most.
    const mostPoints = Math.floor(times(minus(basket.payable, off(false)), 0.5 / yuanPerPoint))
    const couponIds = own.map(({ coupon }) => coupon.id)
    return { ...basket, couponIds, couponDiscount: off(false), freightCouponDiscount: off(true), mostPoints }
  })

  // Goods at 100 with 20 off by coupon allow 4000 points, worth 40. The balance can lower that.
  const allowed = Math.min(
    Math.floor(balanceOf(checkout, 'points')),
    sum(withCoupons.map((basket) => basket.mostPoints)),
  )
  // A limit under the least number means no points at all: 60 becomes 0.
  const mostPoints = takesDiscounts && allowed >= leastPoints ? allowed : 0
  if (checkout.points && !(checkout.points >= leastPoints && checkout.points <= mostPoints))
    refuse(15213, '使用的积分不在可用范围内')

  // Points fill the baskets in order: with limits of 300 and 500, 400 points split into 300 and
  // 100. None are left over, as the check above keeps them within the sum of the limits.
  let pointsLeft = checkout.points
  const baskets = withCoupons.map((basket) => {
    const points = Math.min(pointsLeft, basket.mostPoints)
    pointsLeft -= points
    const pointDiscount = times(points, yuanPerPoint)
    const due = minus(
      sum([basket.payable, basket.freightDue]),
      basket.couponDiscount,
      basket.freightCouponDiscount,
      pointDiscount,
    )
    return { ...basket, points, pointDiscount, due }
  })
  const payable = sum(baskets.map(({ due }) => due))
  return { address, baskets, usable, coupons, shares, takesDiscounts, mostPoints, payable }
}

export type PricedCheckout = ReturnType<typeof priceCheckout>
export type PricedBasket = PricedCheckout['baskets'][number]
