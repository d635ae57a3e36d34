import { hours, minutes } from '../../clock'
import { couponRuleIds } from '../../coupons/records/couponRuleIds'
import { issueCoupons } from '../../coupons/records/coupons'
import { countFrom } from '../../ids'
import { memberIds } from '../../member/memberIds'
import { refuse } from '../../wire'

export const plates = {
  payable: '浙A12345',
  /** The member's benefit and one coupon cover it. */
  fullyDiscounted: '浙AD88888',
  free: '浙A00000',
  /** Its next hour begins just as somebody pays. */
  repriced: '浙A66666',
  /** The carpark's own mini program collects its fee. */
  handedOver: '浙A77777',
  notBound: '浙A99999',
}

export interface ParkedCar {
  carNumber: string
  /** How long it has been here. The mall's cars don't age, so that a fee stays what the README says. */
  stay: number
  floorName: string
  spaceNo: string
  isPaid?: boolean
  isAboutToTick?: boolean
}

const parked = (carNumber: string, stay: number, floorName: string, spaceNo: string): ParkedCar => ({
  carNumber,
  stay,
  floorName,
  spaceNo,
})

const parkedCars: ParkedCar[] = [
  parked(plates.payable, hours(5) + minutes(35), 'B2', 'C128'),
  parked(plates.fullyDiscounted, hours(2) + minutes(30), 'B1', 'E006'),
  parked(plates.free, minutes(12), 'B1', 'A015'),
  { ...parked(plates.repriced, hours(6), 'B3', 'D201'), isAboutToTick: true },
  parked(plates.handedOver, hours(7) + minutes(5), 'B2', 'B077'),
  parked(plates.notBound, hours(6) + minutes(20), 'B3', 'A099'),
]

export const parkedCarOf = (carNumber?: string) =>
  parkedCars.find((car) => car.carNumber === carNumber) ?? refuse(19001, '未查询到该车辆的在场信息')

export const bindLimits = { maxBindQuantity: 4, maxUnbindQuantity: 2 }

interface Binding {
  /** Plates from the carpark's former system have none. */
  id?: number
  memberId: number
  carNumber: string
  isUnbound?: boolean
}

const bindings: Binding[] = [
  { id: 1, memberId: memberIds.linXia, carNumber: plates.payable },
  { memberId: memberIds.linXia, carNumber: plates.fullyDiscounted },
  { id: 2, memberId: memberIds.linXia, carNumber: '沪B20480' },
]
const nextId = countFrom(3)

export const bindingsOf = (memberId: number) =>
  bindings.filter((binding) => binding.memberId === memberId && !binding.isUnbound)

export function bindObstacleOf(memberId: number, carNumber: string) {
  const bound = bindingsOf(memberId)
  if (bound.some((binding) => binding.carNumber === carNumber)) return '该车牌已绑定'
  return bound.length >= bindLimits.maxBindQuantity ? '绑定的车牌已达上限' : undefined
}

export function bindPlate(memberId: number, carNumber: string) {
  const obstacle = bindObstacleOf(memberId, carNumber)
  if (obstacle) refuse(19002, obstacle)
  bindings.push({ id: nextId(), memberId, carNumber })
}

export function unbindPlate(memberId: number, isWanted: (binding: Binding) => boolean) {
  const binding = bindingsOf(memberId).find(isWanted) ?? refuse(404, '车牌不存在', 404)
  const unbound = bindings.filter((other) => other.memberId === memberId && other.isUnbound)
  if (unbound.length >= bindLimits.maxUnbindQuantity) refuse(19003, '解绑次数已达上限')
  binding.isUnbound = true
}

issueCoupons(memberIds.linXia, couponRuleIds.parkingFree)
