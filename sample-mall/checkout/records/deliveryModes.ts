/*
 * Says how each merchant can deliver, whether a mode reaches an address, and which periods can be
 * picked. The modes are shared constants. Several have the same id, which is unique only within
 * one merchant's list, while ruleId tells all of them apart.
 */
import { dayText, minutes, fromNow, momentOf, onDay } from '../../clock'
import { subsites } from '../../mall/subsite'
import { type Merchant, merchantIdOf } from '../../merchants/records/merchants'
import { type Shop, shops } from '../../merchants/records/shops'
import type { Address } from './addresses'

export interface DeliveryMode {
  id: 1001 | 1002 | 1004
  ruleId: number
  name: string
  freight: number
  /** Goods for this much go without freight. */
  freeFrom?: number
  hasPeriods?: boolean
  /** When the goods are ready, where no period is picked. */
  promise?: string
}

export const PICK_UP = 1002

const express: DeliveryMode = { id: 1001, ruleId: 1, name: '快递', freight: 8, freeFrom: 199 }
const pickUp: DeliveryMode = { id: PICK_UP, ruleId: 2, name: '自提', freight: 0, hasPeriods: true }
const pickUpAnyTime: DeliveryMode = {
  id: PICK_UP,
  ruleId: 3,
  name: '自提',
  freight: 0,
  promise: '付款 2 小时后可取',
}
const cityWide: DeliveryMode = { id: 1004, ruleId: 4, name: '同城配', freight: 6, hasPeriods: true }
const cityWideAtOnce: DeliveryMode = { id: 1004, ruleId: 5, name: '同城配', freight: 6 }

export const deliveryModes = [express, pickUp, pickUpAnyTime, cityWide, cityWideAtOnce]

/**
 * Each list needs at least one mode, since a checkout without a choice takes the first.
 */
const ownModes: [Shop, DeliveryMode[]][] = [
  [shops.flowers, [pickUp, cityWide]],
  [shops.bakery, [pickUp, cityWide]],
  [shops.market, [cityWideAtOnce, pickUpAnyTime]],
  [shops.books, [express, pickUpAnyTime]],
  [shops.overseas, [express]],
]

/** A checkout begins with the first. */
export const deliveryModesOf = ({ id, subsiteId }: Merchant) =>
  ownModes.find(([shop]) => merchantIdOf(shop, subsiteId) === id)?.[1] ?? [express, pickUp, cityWide]

export const subsiteOf = (subsiteId: number) => subsites.find(({ id }) => id === subsiteId)

export function reaches(mode: DeliveryMode, subsiteId: number, address?: Address) {
  // This comes before the address check because picking up needs no address.
  if (mode.id === PICK_UP) return true
  if (!address) return false
  // express is compared by identity, so a copy of it would be held to the city rule. That rule
  // wants a name in the region path to equal the subsite's city exactly, so an empty path never
  // matches.
  return mode === express || address.region.some(({ name }) => name === subsiteOf(subsiteId)?.city)
}

const periods = [
  ['10:00', '12:00'],
  ['12:00', '14:00'],
  ['14:00', '16:00'],
  ['16:00', '18:00'],
  ['18:00', '21:00'],
] as const

/** Today's periods that are still ahead, and those of three more days. Noon is always full, and so is the last day. */
export const datesOf = ({ hasPeriods, freight }: DeliveryMode) =>
  (hasPeriods ? [0, 1, 2, 3] : []).map((offset) => {
    const date = dayText(onDay(offset))
    const [, month, day] = date.split('-').map(Number)
    // At 11:40 the period ending at 12:00 is gone and the one ending at 14:00 stays. From 20:30
    // today's list is empty, but its date is still returned.
    const timePeriods = periods
      .filter(([, endTime]) => momentOf(`${date} ${endTime}`) > fromNow(minutes(30)))
      .map(([startTime, endTime]) => ({
        startTime,
        endTime,
        freight,
        bookable: startTime !== '12:00' && offset < 3,
      }))
    // Only the fourth day has no word of its own and shows month and day, without leading zeros.
    return { date, description: ['今天', '明天', '后天'][offset] ?? `${month}月${day}日`, timePeriods }
  })
