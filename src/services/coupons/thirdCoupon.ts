import type { FrontThirdCouponItemCouponType, FrontThirdCouponStatus } from '@/common/enums/coupon'

import { type Answer, get, type Id, type PagedResult, type PageQuery } from '../client'

/** A coupon of the shops' own tills, which the mall only shows. */
export interface ThirdCoupon {
  coupon: {
    id: Id
    couponName: string
    couponType: FrontThirdCouponItemCouponType
    status: FrontThirdCouponStatus
  }
}

export const getMineThirdCouponCount = (
  ignoreServiceError?: boolean,
): Answer<{ memberThirdCouponCount: number }> =>
  get('/NUBRA-COUPON/front/third_coupons/mine/count', {}, { ignoreServiceError })

export const getThirdCouponsShowHistory = (): Answer<boolean> =>
  get('/NUBRA-COUPON/front/third_coupons/show_history')

export const getThirdCouponTabs = (list: {
  type: 'AVAILABLE' | 'HISTORY'
}): Answer<{ value: string; name: string }[] | null> =>
  get('/NUBRA-COUPON/front/third_coupons/mine/tabs', list)

export const getThirdCouponsMine = (
  query: PageQuery & { thirdCouponType?: string; status?: string },
): Answer<PagedResult<ThirdCoupon>> => get('/NUBRA-COUPON/front/third_coupons/mine', query)
