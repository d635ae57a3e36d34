import type { TransType } from '@/common/enums/member'

import { type Answer, get, type Id, type PagedResult, type PageQuery } from '../client'

export interface BalanceCouponItem {
  transType: TransType
  transValue: number
}

/** The coupons that hold an amount to spend bit by bit. */
export const getMineBalanceCoupons = (): Answer<{ id: Id }[] | null> =>
  get('/NUBRA-COUPON/front/balance_coupons/mine')

export const getMineBalanceCouponCount = (
  showMode: string,
  ignoreServiceError?: boolean,
): Answer<{ memberBalanceCouponAmount: number; memberBalanceCouponCount: number }> =>
  get('/NUBRA-COUPON/front/balance_coupons/mine/count', { showMode }, { ignoreServiceError })

/** What came into a coupon and what was spent of it. */
export const getBalanceCouponsItems = (
  query: PageQuery & { id: Id },
): Answer<PagedResult<BalanceCouponItem>> => get('/NUBRA-COUPON/front/balance_coupons/{id}/items', query)
