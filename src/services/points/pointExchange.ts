import type { ProcTypeEnum } from '@/common/enums/creditShop'

import { type Answer, get, type Id, post } from '../client'

/** How points become balance coupons. */
export interface PointExchangeRule {
  minUse: number
  maxUse: number
  deductionUnit: number
  description: string
}

interface ExchangeInStore {
  subsiteId: Id
  storeCode: string
  changeCent: number
}

export interface PointExchange extends ExchangeInStore {
  couponType: string
  subsiteName: string
}

export interface PreparedExchange {
  procType: ProcTypeEnum
  centToCouponList: {
    couponType: string
    couponBalance: number
    couponName: string
    couponDate: string
    useDetail: string
  }[]
}

export interface ExchangeRecord {
  amountCount: number
  exchangeCouponVos: {
    exchangeTime: string
    couponBalance: number
    couponName: string
    changeCent: number
    couponDate: string
  }[]
}

/** Empty when the mall exchanges no points. */
export const getPointExchangeRule = (subsiteId: Id): Answer<PointExchangeRule | null> =>
  get('/POINT-EXCHANGE-COUPON/front/point_exchange_rule/subsite/{subsiteId}', { subsiteId })

export const postPrepareExchangeCoupon = (exchange: ExchangeInStore): Answer<PreparedExchange> =>
  post('/POINT-EXCHANGE-COUPON/front/point_exchange/prepare_exchange_coupon', exchange)

export const postExchangeCoupon = (exchange: PointExchange): Answer =>
  post('/POINT-EXCHANGE-COUPON/front/point_exchange/exchange_coupon', exchange)

export const getExchangeCouponRecord = (): Answer<ExchangeRecord> =>
  get('/POINT-EXCHANGE-COUPON/front/point_exchange/exchange_coupon_record')
