import type { TicketAmount } from '@/services/activities/ticketPurchaseRecords'

/** The number that an amount begins with; 0 where there is none. */
export const readAmount = (amount: TicketAmount) => Number.parseFloat(String(amount)) || 0

/** Numbers, units and "+", which are drawn in different sizes. */
export type PricePieces = (number | string)[]

const join = (...parts: [amount: number | string | null | undefined, unit: string][]): PricePieces =>
  parts.flatMap(([amount, unit]) => (amount ? ['+', amount, unit] : [])).slice(1)

/** "200积分+12.5元". What stands for a price of nothing differs from place to place. */
export function listPricePieces(money: TicketAmount, points: TicketAmount, fallback: PricePieces = []) {
  const pieces = join([readAmount(points), '积分'], [readAmount(money), '元'])
  return pieces.length ? pieces : fallback
}

/** "15.5元+100积分": on the registration page the money comes first. */
export const formatUnitPrice = (money: TicketAmount, points: TicketAmount) =>
  join([readAmount(money), '元'], [readAmount(points), '积分']).join('') || '0元'

/** "5.00元+100积分": a refund is written as the server sent it. */
export function listRefundPieces(money: TicketAmount, points: TicketAmount) {
  const pieces = join([money, '元'], [points, '积分'])
  return pieces.length ? pieces : [0]
}
