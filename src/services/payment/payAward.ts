import type { PayAwardEventMarketStatus } from '@/common/enums/payAward'

import { type Answer, get, put } from '../client'

/** Where an order must have been placed to earn an award. */
export enum GetPayAwardEventMarketOrderRange {
  Offline = 0,
  Online = 1,
}

/** The activities that reward a payment. */
export const getPayAwardEventMarket = (query: { status: PayAwardEventMarketStatus }): Answer<unknown[]> =>
  get('/AFFILIATE-MARKETING/public/pay_award_event_market', query)

export const getMinePayAwardEventMarket = (query: object): Answer =>
  get('/AFFILIATE-MARKETING/front/pay_award_event_market/mine', query)

export const putPayAwardMemberEventMarketLogItems = (items: object): Answer =>
  put('/AFFILIATE-MARKETING/front/pay_award_member_event_market_log_items', items)

export const getEventMarketPageconfigs = (query: object): Answer =>
  get('/AFFILIATE-MARKETING/public/event_market_pageconfigs', query)
