import type { ConsumeChannel, ConsumeCondition, CouponType, CouponValueType } from '@/common/enums/coupon'
import type {
  PayAwardEventMarketConsumeCondition,
  PayAwardEventMarketStatus,
  PayAwardEventMarketStepAwardItemCouponStatus,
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

/**
 * An award of a running activity. The names `couponStatus`, `awardItems` and `ids` are invented: docs/tenant.md lists
 * them.
 */
export interface PayAwardStepItem extends PayAwardItem {
  /** Without it, the award cannot be claimed on its own. */
  couponStatus?: PayAwardEventMarketStepAwardItemCouponStatus | null
}

export interface MinePayAwardEventMarket extends PayAwardEventMarket {
  steps?: { totalMoneyMin: number | null; awardItems?: PayAwardStepItem[] | null }[] | null
}

/** The activities, with what they give to the member. */
export const getMinePayAwardEventMarket = (query: {
  status: PayAwardEventMarketStatus
}): Answer<MinePayAwardEventMarket[]> =>
  getList('/AFFILIATE-MARKETING/front/pay_award_event_market/mine', query)

/** Awards to be claimed, by their ids. */
export interface PayAwardClaim {
  ids: Id[]
}

export const putPayAwardMemberEventMarketLogItems = (claim: PayAwardClaim): Answer =>
  put('/AFFILIATE-MARKETING/front/pay_award_member_event_market_log_items', claim)

export const getEventMarketPageconfigs = (query: object): Answer =>
  get('/AFFILIATE-MARKETING/public/event_market_pageconfigs', query)
