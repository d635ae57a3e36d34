import type { TransType } from '@/common/enums/member'

import { type Answer, get, getList, type Id, type PagedResult, type PageQuery } from '../client'

export interface BalanceCouponRecord {
  id: Id
  code?: string | null
  name?: string | null
  balance?: number | null
  /** "-" when there is none. */
  effectiveEndTime?: string | null
  /** Plain lines, or HTML. */
  useDetail?: string | null
}

export interface BalanceCouponItem {
  subsiteName?: string | null
  /** "-" when there is none. */
  createTime?: string | null
  transType: TransType
  transValue?: number | null
  orderNo?: string | null
  /** What was left afterwards. */
  balance?: number | null
}

/** The coupons that hold an amount to spend bit by bit. */
export const getMineBalanceCoupons = (): Answer<BalanceCouponRecord[]> =>
  getList('/NUBRA-COUPON/front/balance_coupons/mine')

/** `null` for who has never had one. */
export const getMineBalanceCouponCount = (
  showMode: string,
  ignoreServiceError?: boolean,
): Answer<{ memberBalanceCouponAmount: number; memberBalanceCouponCount: number } | null> =>
  get('/NUBRA-COUPON/front/balance_coupons/mine/count', { showMode }, { ignoreServiceError })

/** What came into a coupon and what was spent of it. */
export const getBalanceCouponsItems = (
  query: PageQuery & { id: Id },
): Answer<PagedResult<BalanceCouponItem>> => get('/NUBRA-COUPON/front/balance_coupons/{id}/items', query)
