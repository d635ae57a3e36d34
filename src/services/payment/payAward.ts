import type { ConsumeChannel, ConsumeCondition, CouponType, CouponValueType } from '@/common/enums/coupon'
import type {
  PayAwardEventMarketConsumeCondition,
  PayAwardEventMarketStatus,
  PayAwardEventMarketType,
  PayAwardMemberEventMarketLogItemActivityType,
  PayAwardMemberEventMarketLogItemAwardType,
} from '@/common/enums/payAward'

import { type Answer, get, getList, type Id, put } from '../client'

/** What a payment has earned: a coupon, or a chance in a game. */
export interface PayAwardItem {
  id: Id
  type: PayAwardMemberEventMarketLogItemAwardType
  /** Stands for the reward, where there is one. */
  pictureUrl?: string | null
  activity?: { id: Id; type: PayAwardMemberEventMarketLogItemActivityType } | null
  couponRule?: {
    id: Id
    name?: string | null
    couponType?: CouponType | null
    consumeChannel?: ConsumeChannel | null
  } | null
  couponValue?: { value?: number | null; type?: CouponValueType | null } | null
  consumeRule?: { condition?: ConsumeCondition | null; conditionLowerValue?: number | null } | null
  consumeEffectivePeriodRule?: {
    period?: { startTime?: string | null; endTime?: string | null } | null
  } | null
  pictureConfigs?: { url: string | null }[] | null
}

/** Where an order must have been placed to earn an award. */
export enum GetPayAwardEventMarketOrderRange {
  Offline = 0,
  Online = 1,
}

export interface PayAwardEventMarket {
  type: PayAwardEventMarketType
  consumeCondition?: PayAwardEventMarketConsumeCondition | null
  /** What must be spent for each of its awards, in yuan. */
  steps?: { totalMoneyMin: number | null }[] | null
}

/** The activities that reward a payment. */
export const getPayAwardEventMarket = (query: {
  status: PayAwardEventMarketStatus
}): Answer<PayAwardEventMarket[]> => getList('/AFFILIATE-MARKETING/public/pay_award_event_market', query)

export const getMinePayAwardEventMarket = (query: object): Answer =>
  get('/AFFILIATE-MARKETING/front/pay_award_event_market/mine', query)

export const putPayAwardMemberEventMarketLogItems = (items: object): Answer =>
  put('/AFFILIATE-MARKETING/front/pay_award_member_event_market_log_items', items)

export const getEventMarketPageconfigs = (query: object): Answer =>
  get('/AFFILIATE-MARKETING/public/event_market_pageconfigs', query)
