import { mallMoment } from '@/common/pure/dates'
import type { FlashSaleDays, FlashSaleEntry } from '@/services/promotions/flashSale'

export const TODAY = 1
export const TOMORROW = 2
export type Day = typeof TODAY | typeof TOMORROW

export const listHours = (days: FlashSaleDays | undefined, day: Day) =>
  Object.keys(days?.[day] ?? {})
    .map(Number)
    .sort((one, other) => one - other)

const findRunningHour = (hours: number[], now: number) =>
  hours.filter((hour) => hour <= new Date(now).getHours()).at(-1)

/** The slot that a day opens on: the one that is on sale, else its first. */
export const findLatestHour = (hours: number[], day: Day, now: number) =>
  (day === TODAY ? findRunningHour(hours, now) : undefined) ?? hours[0]

export function getLabel(hour: number, hours: number[], day: Day, now: number) {
  const running = day === TODAY ? findRunningHour(hours, now) : undefined
  if (running === undefined || hour > running) return '即将开始'
  return hour === running ? '抢购中' : '不能错过'
}

export function getSaleState(sale: FlashSaleEntry['timeLimitGoodsDto'], now: number) {
  if (sale.balance != null && sale.balance <= 0) return 'soldOut'
  if (now < mallMoment(Number(sale.startTime))) return 'coming'
  return now < mallMoment(Number(sale.endTime)) ? 'running' : 'over'
}
