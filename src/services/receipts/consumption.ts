import { type Answer, get, type PagedResult, type PageQuery } from '../client'

export interface Period {
  startTime: string
  endTime: string
}

export const getConsumptionRecords = (query: Period & PageQuery): Answer<PagedResult<unknown>> =>
  get('/MEMBER-BENEFITS/front/consumption_records/mine', query)

/** What the member spent in the period. */
export const getConsumptionPriceRecords = (period: Period): Answer<{ amount: number }> =>
  get('/MEMBER-BENEFITS/front/consumption_records/mine/amount', period)

export const getOfflineOrders = (period: Period): Answer =>
  get('/MEMBER-BENEFITS/front/offline_order/transaction_log', period)
