import { dateFormat, mallNow, parseDate } from '@/common/pure/dates'
import type { Id } from '@/services/client'
import type { GiftOrderLine, GiftProductInfo, GiftTimeSlot } from '@/services/reservations/giftReservation'

/** A gift that the member has chosen. Day and slot are empty until they are chosen too. */
export interface ChosenGift extends GiftProductInfo {
  /** "2025/03/05" */
  orderDate: string
  orderTime: string
}

export const describeDay = (day?: string | null) => dateFormat('m月d日', day)

export const describePeriod = (first?: string | null, last?: string | null) =>
  `${describeDay(first)}-${describeDay(last)}`

/** Never so without a last day. */
function isAfterDay(moment: Date, lastDay?: string | null) {
  const last = parseDate(lastDay)
  last.setHours(23, 59, 59, 999)
  return moment > last
}

/** The first day on which the gift can be collected if it is reserved now. */
export function getStartDate({ receiveBeginDate, advanceReservationDays }: GiftProductInfo, now = mallNow()) {
  const begin = parseDate(receiveBeginDate)
  const start = new Date(begin >= now ? begin : now)
  start.setDate(start.getDate() + (advanceReservationDays ?? 0))
  return start
}

export const getEndDate = ({ receiveEndDate }: GiftProductInfo) =>
  receiveEndDate ? parseDate(receiveEndDate) : undefined

/** No day is left to choose. */
export const isBeyond = (gift: GiftProductInfo, now = mallNow()) =>
  isAfterDay(getStartDate(gift, now), gift.receiveEndDate)

/** Why the gift cannot be chosen, if it cannot. */
export function getTag(gift: GiftProductInfo, reserved: { code: string }[] = [], now = mallNow()) {
  if (reserved.some(({ code }) => code === gift.code)) return '已预约'
  if (gift.stock === 0) return '售罄'
  return isAfterDay(now, gift.receiveEndDate) ? '已过期' : undefined
}

/** Releases a chosen gift, or adds one while there is room. */
export function toggleGift(chosen: ChosenGift[], gift: GiftProductInfo, room: number): ChosenGift[] {
  if (chosen.some(({ code }) => code === gift.code)) return chosen.filter(({ code }) => code !== gift.code)
  return chosen.length === room ? chosen : [...chosen, { ...gift, orderDate: '', orderTime: '' }]
}

export const isReady = (chosen: ChosenGift[]) =>
  chosen.length > 0 && chosen.every(({ orderDate, orderTime }) => orderDate && orderTime)

export const writeLines = (chosen: ChosenGift[], ruleId: Id): GiftOrderLine[] =>
  chosen.map(({ code, orderDate, orderTime }) => ({
    code,
    giftNum: 1,
    orderDate: dateFormat('YYYY-mm-dd', orderDate),
    orderTime,
    ruleId: String(ruleId),
  }))

export const describeSlot = ({ startTime, endTime }: GiftTimeSlot) =>
  [startTime, endTime].filter(Boolean).join('-')

export const isSlotOver = ({ endTime }: GiftTimeSlot, day: string, now = mallNow()) =>
  day !== '' && !!endTime && parseDate(`${day} ${endTime}`) <= now
