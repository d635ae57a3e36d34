import { hours, isRunning, minutes, onDay } from '../../clock'
import { checkCoupons, type Coupon, couponsOf } from '../../coupons/records/coupons'
import type { SentId } from '../../ids'
import { minus, sum, times } from '../../money'
import { payableOf } from '../../orders/records/order'
import { ordersOf } from '../../orders/records/orders'
import { balanceOf, type Owner } from '../../points/records/ledger'
import { refuse } from '../../wire'
import { type Discount, paidCarparkOrdersOf } from './carparkOrders'
import type { ParkedCar } from './cars'

export const tariff = {
  hourly: 6,
  freeMinutes: 15,
  leavingMinutes: 15,
  /** Spending this much earns an hour each day. */
  benefitFrom: 100,
  mostCoupons: 2,
  dailyHours: 12,
  pointStep: 100,
  yuanPerStep: 2,
}

export const minutesWorth = (amount: number) => Math.round((amount / tariff.hourly) * 60)

export const parkingCouponsOf = (memberId: number) =>
  couponsOf(memberId, 'ENABLED').filter((coupon) => coupon.rule.type === 'PARKING' && isRunning(coupon))

function worthOf({ rule }: Coupon) {
  if (rule.valueType === 'HOURS') return times(tariff.hourly, rule.value)
  return rule.valueType === 'AMOUNT' ? rule.value : Infinity
}

/** Left to itself, the carpark takes one coupon, and spares a full exemption. */
const pickCoupons = (memberId: number) =>
  parkingCouponsOf(memberId)
    .filter((coupon) => worthOf(coupon) < Infinity)
    .sort((one, other) => worthOf(other) - worthOf(one))
    .slice(0, 1)

const feeOf = ({ stay, isPaid }: ParkedCar) =>
  isPaid || stay <= minutes(tariff.freeMinutes) ? 0 : Math.ceil(stay / hours(1)) * tariff.hourly

const amountsOf = (discounts: (Discount | undefined)[]) => sum(discounts.map((one) => one?.amount ?? 0))

interface Choices {
  /** Without them, the carpark picks. */
  couponIds?: SentId[]
  usesPoints: boolean
}

/** The benefit goes first, then coupons, then points. */
export function priceParking(owner: Owner, car: ParkedCar, { couponIds, usesPoints }: Choices) {
  const { memberId } = owner
  const fee = feeOf(car)
  const today = paidCarparkOrdersOf(memberId).filter(({ paidAt }) => paidAt! >= onDay(0))
  const takenToday = amountsOf(today.flatMap(({ discounts }) => Object.values(discounts)))
  const benefitToday = amountsOf(today.map(({ discounts }) => discounts.benefit))
  let room = Math.min(fee, minus(tariff.dailyHours * tariff.hourly, takenToday))

  function take(worth: number) {
    const amount = Math.min(room, worth)
    room = minus(room, amount)
    return amount
  }

  const paidOrders = ordersOf(memberId).filter(({ status }) => status !== 'unpaid' && status !== 'cancelled')
  const spent = sum(paidOrders.map(payableOf))
  const benefit = take(spent >= tariff.benefitFrom ? minus(tariff.hourly, benefitToday) : 0)

  const needsCoupons = room > 0
  const wanted = couponIds ? checkCoupons(memberId, couponIds) : pickCoupons(memberId)
  if (wanted.length > tariff.mostCoupons || wanted.some(({ rule }) => rule.type !== 'PARKING'))
    refuse(19004, '所选停车券不可用')
  const coupons = needsCoupons ? wanted : []
  const taken = coupons.map((coupon) => ({
    isTime: coupon.rule.valueType === 'HOURS',
    amount: take(worthOf(coupon)),
  }))
  const byCoupons = amountsOf(taken)

  const totalPoints = balanceOf(owner, 'parkingPoints')
  const steps = Math.min(Math.floor(totalPoints / tariff.pointStep), Math.ceil(room / tariff.yuanPerStep))
  const points = {
    count: steps * tariff.pointStep,
    amount: take(steps * tariff.yuanPerStep),
    total: totalPoints,
  }
  const byPoints = usesPoints ? points.amount : 0

  return {
    fee,
    spent,
    takenToday,
    benefitToday,
    needsCoupons,
    coupons,
    /** What points would take off, also while they are not used. */
    points,
    discounts: {
      benefit: { amount: benefit, minutes: minutesWorth(benefit) },
      coupons: { amount: byCoupons, minutes: minutesWorth(amountsOf(taken.filter(({ isTime }) => isTime))) },
      points: { amount: byPoints },
    },
    payable: minus(fee, benefit, byCoupons, byPoints),
  }
}
