import type { AccountType } from '@/common/enums/member'

import { type Answer, get, type Id, post } from '../client'

export interface GoldAccount {
  balance: number | null
  /** What the mall calls its gold; empty means "金币". */
  name: string | null
  expireRemark: string | null
}

export interface GoldExchangeRule {
  description?: string | null
  /** Gold for one consumption point. */
  exchangePointValue: number | null
  /** Gold for one parking point. */
  exchangeParkingPointValue: number | null
}

export interface GoldExchange {
  exchangePoint: number
  pointType: AccountType.Point | AccountType.ParkingPoint
  reduceGold: number
  subsiteId: Id
}

/** `null` for who has never had gold. */
export const getMineGoldAccounts = (ignoreServiceError?: boolean): Answer<GoldAccount | null> =>
  get('/NUBRA-MEMBER/front/gold_accounts/mine', undefined, { ignoreServiceError })

export const getGoldExchangeRules = (): Answer<GoldExchangeRule> =>
  get('/NUBRA-MEMBER/front/gold_exchange_rules')

export const goldExchangePoints = (exchange: GoldExchange): Answer =>
  post('/NUBRA-MEMBER/front/gold_accounts/exchange_points', exchange, undefined, { ignoreNetworkError: true })
