import { ago, dayText, minutes, type Moment, onDays, type Period, phaseOf } from '../../clock'
import { couponRuleIds } from '../../coupons/records/couponRuleIds'
import { couponRuleById, couponRules } from '../../coupons/records/couponRules'
import { issueCoupons } from '../../coupons/records/coupons'
import type { Member } from '../../member/members'
import { orders } from '../../orders/records/orders'
import { redPackageIds as ids, sharedOrderNumbers } from './gameIds'

export interface RedPackageActivity extends Period {
  id: number
  title: string
  isForNewMembers?: boolean
}

const running: RedPackageActivity = { id: ids.running, title: '我买了蛋糕，请你拆红包', ...onDays(-3, 30) }

const shared: Record<string, RedPackageActivity> = {
  [sharedOrderNumbers.running]: running,
  [sharedOrderNumbers.ended]: { id: ids.ended, title: '中秋手气红包', ...onDays(-30, -10) },
  [sharedOrderNumbers.newMembers]: {
    id: ids.newMembers,
    title: '新朋友的见面礼',
    isForNewMembers: true,
    ...onDays(-3, 30),
  },
}

const CAKE = 2301

/** Several orders that were paid together have the number of their payment. */
const hasBoughtCake = (number: string) =>
  orders.some(
    ({ receipt, status, lines }) =>
      (String(receipt.id) === number || receipt.orders.some((each) => each.number === number)) &&
      receipt.state === 'paid' &&
      status !== 'cancelled' &&
      lines.some(({ goods }) => goods.product.id === CAKE),
  )

/** A paid order of the cake brings a red package for the member's friends. */
export function redPackageOf(orderNumber = '') {
  if (Object.hasOwn(shared, orderNumber)) return shared[orderNumber]
  return hasBoughtCake(orderNumber) ? running : undefined
}

/** What a red package holds, in the order in which it is grabbed. */
const shares = [5, 12.8, 3, 8].map((value, index) => ({
  ...couponRuleById(couponRuleIds.stackable),
  id: 1335 + index,
  name: '手气红包券',
  value,
  condition: { type: 'MONEY' as const, value: 50 },
  validity: 7,
  claiming: undefined,
  isStackable: false,
}))
couponRules.push(...shares)

interface Grab {
  orderNumber: string
  memberId: number
  amount: number
  at: Moment
}

const grabs: Grab[] = [4, 6, 5].map((memberId, index) => ({
  orderNumber: sharedOrderNumbers.running,
  memberId,
  amount: shares[index]!.value,
  at: ago(minutes(50 - 15 * index)),
}))

export const grabsOf = (orderNumber?: string) => grabs.filter((each) => each.orderNumber === orderNumber)

/** A member gets one share of a red package a day. */
export function grab(activity: RedPackageActivity, orderNumber: string, member: Member) {
  const earlier = grabsOf(orderNumber)
  if (phaseOf(activity) === 'over') return { tip: 'LUCKY_RED_PACKAGE_END' }
  if (activity.isForNewMembers && member.purchases > 0) return { tip: 'NOT_NEW_MEMBER' }
  if (earlier.some(({ memberId, at }) => memberId === member.id && dayText(at) === dayText()))
    return { tip: 'MEMBER_TIMES_ENOUGH' }

  const rule = shares[earlier.length % shares.length]!
  grabs.push({ orderNumber, memberId: member.id, amount: rule.value, at: Date.now() })
  return { tip: 'RECEIVE', coupon: issueCoupons(member.id, rule.id)[0] }
}
