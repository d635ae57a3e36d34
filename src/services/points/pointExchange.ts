import type { ProcTypeEnum } from '@/common/enums/creditShop'

import { type Answer, get, type Id, post } from '../client'

/** How points become balance coupons. */
export interface PointExchangeRule {
  minUse?: number | null
  maxUse?: number | null
  /** The points of an exchange are a multiple of it. */
  deductionUnit?: number | null
  description?: string | null
}

export interface ExchangeInStore {
  subsiteId: Id
  storeCode: string
  changeCent: number
}

export interface PointExchange extends ExchangeInStore {
  couponType: string
  subsiteName: string
}

export interface ExchangeOption {
  couponType: string
  /** In yuan. */
  couponBalance: number | null
  couponName?: string | null
  couponDate: string | null
  useDetail?: string | null
}

export interface PreparedExchange {
  procType: ProcTypeEnum
  centToCouponList?: ExchangeOption[] | null
}

export interface ExchangedCoupon {
  exchangeTime: string | null
  couponBalance: number | null
  couponName?: string | null
  /** Points, whatever its name says. */
  changeCent: number | null
  couponDate: string | null
}

export interface ExchangeRecord {
  amountCount?: number | null
  exchangeCouponVos?: ExchangedCoupon[] | null
}

/** Empty when the mall exchanges no points. */
export const getPointExchangeRule = (subsiteId: Id): Answer<PointExchangeRule | null> =>
  get('/POINT-EXCHANGE-COUPON/front/point_exchange_rule/subsite/{subsiteId}', { subsiteId })

export const postPrepareExchangeCoupon = (exchange: ExchangeInStore): Answer<PreparedExchange | null> =>
  post('/POINT-EXCHANGE-COUPON/front/point_exchange/prepare_exchange_coupon', exchange)

export const postExchangeCoupon = (exchange: PointExchange): Answer =>
  post('/POINT-EXCHANGE-COUPON/front/point_exchange/exchange_coupon', exchange, undefined, {
    ignoreNetworkError: true,
  })

export const getExchangeCouponRecord = (): Answer<ExchangeRecord> =>
  get('/POINT-EXCHANGE-COUPON/front/point_exchange/exchange_coupon_record')
