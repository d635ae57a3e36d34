import type {
  FrontThirdCouponItemCouponType,
  FrontThirdCouponStatus,
  ThirdCouponLotteryStatus,
} from '@/common/enums/coupon'

import {
  type Answer,
  changeEntries,
  get,
  getList,
  type Id,
  type PagedResult,
  type PageQuery,
} from '../client'

/** A coupon of the shops' own tills, which the mall only shows. */
export interface ThirdCouponItem {
  coupon: {
    id: Id
    couponCode?: string | null
    couponName: string | null
    couponType: FrontThirdCouponItemCouponType
    /** The name of its type. */
    couponTypeDict?: string | null
    instructions?: string | null
    thresholdDescription?: string | null
    /** Yuan, the share that is left to pay, or all the draws of a lottery coupon. */
    originValue?: number | string | null
    /** The draws that are left. */
    value?: number | string | null
    dynamicDiscountCouponCardLevelName?: string | null
    beginDate?: string | null
    endDate?: string | null
    permanent?: boolean | null
    pictureUrl?: string | null
    /** A check code that the till asks for with the number. */
    dynamicCode?: string | null
    status: FrontThirdCouponStatus | null
  }
  /** The draw that a lottery coupon is for. */
  targetActivity?: {
    id: Id
    startTime?: string | null
    endTime?: string | null
    status?: ThirdCouponLotteryStatus | null
  } | null
  subsite?: { name?: string | null } | null
  packageItems?: ThirdCouponItem[] | null
}

/** A type of coupon, or in the history a status. */
export interface ThirdCouponTab {
  value: string
  name: string
}

export const getMineThirdCouponCount = (
  ignoreServiceError?: boolean,
): Answer<{ memberThirdCouponCount: number }> =>
  get('/NUBRA-COUPON/front/third_coupons/mine/count', {}, { ignoreServiceError })

export const getThirdCouponsShowHistory = (): Answer<boolean> =>
  get('/NUBRA-COUPON/front/third_coupons/show_history')

export const getThirdCouponTabs = (list: { type: 'AVAILABLE' | 'HISTORY' }): Answer<ThirdCouponTab[]> =>
  getList('/NUBRA-COUPON/front/third_coupons/mine/tabs', list)

/** Of an entry without its coupon, nothing can be told. */
const hasCoupon = (entry?: ThirdCouponItem | null) => !!entry?.coupon

export const getThirdCouponsMine = async (
  query: PageQuery & { thirdCouponType?: string; status?: string },
): Answer<PagedResult<ThirdCouponItem>> =>
  changeEntries(await get('/NUBRA-COUPON/front/third_coupons/mine', query), (entry: ThirdCouponItem) =>
    hasCoupon(entry) ? { ...entry, packageItems: entry.packageItems?.filter(hasCoupon) } : [],
  )
