import { phaseOf } from '../../clock'
import { discountOf, isTakenBy } from '../../coupons/records/couponRules'
import { type Coupon, couponsOf } from '../../coupons/records/coupons'
import { minus, sum } from '../../money'
import { piecesIn } from './cart'
import type { BasketSums } from './cartSums'

/** A basket before coupons. */
export interface CouponBase extends Pick<BasketSums, 'merchantId' | 'lines' | 'payable'> {
  subsiteId: number
  /** What promotions have left of it. */
  freightDue: number
}

export const isForFreight = ({ rule }: Coupon) => rule.type === 'FREIGHT'

/** Those that a checkout lists, usable or not. */
export const checkoutCouponsOf = (memberId: number) =>
  couponsOf(memberId, 'ENABLED').filter(({ rule }) => ['CASH', 'FREIGHT'].includes(rule.type))

function worthOf(coupon: Coupon, baskets: CouponBase[]) {
  const taking = baskets.filter((basket) => isTakenBy(coupon.rule, basket))
  const amount = sum(taking.map((basket) => (isForFreight(coupon) ? basket.freightDue : basket.payable)))
  return discountOf(coupon.rule, amount, piecesIn(taking.flatMap(({ lines }) => lines)))
}

/** Why the checkout does not take a coupon. */
export function couponObstacleOf(coupon: Coupon, baskets: CouponBase[]) {
  if (coupon.rule.channel === 'OFFLINE') return '仅限到店使用'
  if (phaseOf(coupon) !== 'running') return '还未到使用时间'
  if (!baskets.some((basket) => isTakenBy(coupon.rule, basket))) return '所选商品不在适用范围内'
  if (worthOf(coupon, baskets) > 0) return undefined
  return isForFreight(coupon) ? '本单没有可抵扣的运费' : '未达到使用门槛'
}

export const stacks = (coupon: Coupon) => !!coupon.rule.isStackable || isForFreight(coupon)

const clash = (one: Coupon, other: Coupon) =>
  one.rule.isExclusive || other.rule.isExclusive || (!stacks(one) && !stacks(other))

/** Of coupons that clash, the earlier stays. */
export const withoutClashes = (coupons: Coupon[]) =>
  coupons.reduce<Coupon[]>(
    (kept, coupon) => (kept.some((other) => clash(coupon, other)) ? kept : [...kept, coupon]),
    [],
  )

/** What each coupon takes off each basket: it fills one after the other, until it is used up. */
export function spreadCoupons(coupons: Coupon[], baskets: CouponBase[]) {
  const shares: { coupon: Coupon; basket: CouponBase; value: number }[] = []
  for (const coupon of coupons) {
    let rest = worthOf(coupon, baskets)
    for (const basket of baskets.filter((each) => isTakenBy(coupon.rule, each))) {
      const taken = shares.filter(
        (share) => share.basket === basket && isForFreight(share.coupon) === isForFreight(coupon),
      )
      const due = minus(
        isForFreight(coupon) ? basket.freightDue : basket.payable,
        ...taken.map(({ value }) => value),
      )
      const value = Math.min(rest, due)
      if (value > 0) shares.push({ coupon, basket, value })
      rest = minus(rest, value)
    }
  }
  return shares
}

/** The coupons that save the most together, and none that would be spent for nothing. */
export function bestCouponsOf(usable: Coupon[], baskets: CouponBase[]) {
  const largestFirst = [...usable].sort((one, other) => worthOf(other, baskets) - worthOf(one, baskets))
  const saving = (shares: { value: number }[]) => sum(shares.map(({ value }) => value))
  const [best = []] = largestFirst
    .map((first) => spreadCoupons(withoutClashes([...new Set([first, ...largestFirst])]), baskets))
    .sort((one, other) => saving(other) - saving(one))
  return [...new Set(best.map(({ coupon }) => coupon))]
}
