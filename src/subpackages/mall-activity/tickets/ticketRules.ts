import { MallActivityType } from '@/common/enums/mallActivity'
import { dateFormat, mallNow } from '@/common/pure/dates'
import { dateObj } from '@/features/activities/activityTexts'
import type { TicketPurchaseCondition } from '@/store/records/mallActivity'
import type {
  MallActivityRound,
  MallActivityTicket,
  TicketCheckoutInfo,
  TicketRoundDateInfo,
} from '@/store/records/mallActivityCheckout'

/** What decides how the places left are told. */
export interface StockWording {
  type?: MallActivityType | null
  showStock?: boolean
}

export interface ChoiceStatus {
  disabled: boolean
  tag?: string
}

export function getStockText(stock: number | null | undefined, { type, showStock }: StockWording) {
  if (!stock) return type === MallActivityType.Exhibition ? '已售罄' : '已约满'
  return showStock && stock <= 99 ? `余${stock}` : undefined
}

export const hasNamedTickets = ({ tickets }: MallActivityRound) => !!tickets?.some(({ name }) => name)

export const isBeforeSale = ({ startSalesTime }: MallActivityRound) =>
  !!startSalesTime && mallNow() < dateObj(startSalesTime)

export function getRoundStatus(round: MallActivityRound, wording: StockWording = {}): ChoiceStatus {
  const { endSalesTime: closes, availableStock } = round
  if (closes && mallNow() > dateObj(closes)) return { disabled: true, tag: '已结束' }
  if (isBeforeSale(round)) return { disabled: true, tag: '未开放' }
  if (hasNamedTickets(round)) return { disabled: false }
  return { disabled: !availableStock, tag: getStockText(availableStock, wording) }
}

export function getTicketStatus(
  { availableStock }: MallActivityTicket,
  isRoundDisabled: boolean,
  wording: StockWording,
): ChoiceStatus {
  if (isRoundDisabled) return { disabled: true }
  if (!availableStock) return { disabled: true, tag: '已售罄' }
  return { disabled: false, tag: getStockText(availableStock, wording) }
}

export const getAvailableTicket = (round?: MallActivityRound) =>
  round?.tickets?.find(({ availableStock }) => availableStock)

export const findAvailableTicketRound = (rounds: MallActivityRound[]) =>
  rounds.find((round) => !getRoundStatus(round).disabled && getAvailableTicket(round))

/** Today or the next day with rounds; the last one where all have passed. */
export function findFirstDateIndex(dates: TicketRoundDateInfo[]) {
  const today = mallNow().setHours(0, 0, 0, 0)
  const index = dates.findIndex(({ startDate }) => dateObj(startDate).getTime() >= today)
  return index < 0 ? dates.length - 1 : index
}

export function getRoundsTips(condition?: TicketPurchaseCondition | null) {
  const { roundDailyLimit: daily, roundTotalLimit: total } = condition ?? {}
  const limits = [daily && `每天参与${daily}场`, total && `活动期间参与${total}场`].filter(Boolean)
  return limits.length ? `(限${limits.join(',')})` : undefined
}

export const formatDay = (date?: string | null) => dateFormat('YYYY.mm.dd', dateObj(date))

export const formatRoundHours = ({ startTime, endTime }: MallActivityRound) =>
  [startTime, endTime].flatMap((time) => time?.slice(0, 5) || []).join('-')

export function getLimitText(round?: MallActivityRound) {
  if (!round?.purchaseLimitQuantity) return undefined
  const left = round.canPurchaseQuantity
  return `限购${round.purchaseLimitQuantity}张，${left ? `还可购买${left}张` : '已达限购数量'}`
}

/** How many of these tickets the member can buy at once. At least 1, where the button tells that there are none. */
export const getMostTickets = (round?: MallActivityRound, ticket?: MallActivityTicket) =>
  Math.min(round?.canPurchaseQuantity || 1, ticket?.availableStock || 1)

export const isSubmittable = ({ round, ticket, quantity }: Partial<TicketCheckoutInfo>) =>
  !!quantity && !!round?.canPurchaseQuantity && (ticket?.availableStock ?? 0) >= quantity
