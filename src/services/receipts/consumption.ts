import { type Answer, get, type PagedResult, type PageQuery } from '../client'

export interface Period {
  startTime: string
  endTime: string
}

export interface ConsumptionRecord {
  productName?: string | null
  price?: number | string | null
  /** The date and time of the purchase. */
  data?: string | null
  location?: string | null
}

export const getConsumptionRecords = (query: Period & PageQuery): Answer<PagedResult<ConsumptionRecord>> =>
  get('/MEMBER-BENEFITS/front/consumption_records/mine', query)

/** What the member spent in the period. */
export const getConsumptionPriceRecords = (
  period: Period,
): Answer<{ amount?: number | string | null } | null> =>
  get('/MEMBER-BENEFITS/front/consumption_records/mine/amount', period)

export const getOfflineOrders = (period: Period): Answer =>
  get('/MEMBER-BENEFITS/front/offline_order/transaction_log', period)
