import {
  type CouponBizStatus,
  type CouponDataStatus,
  couponKinds,
  CouponType,
  type CouponsQueryStatus,
} from '@/common/enums/coupon'

import { type Answer, get, type Id, type PagedResult, post } from '../client'
import type { CouponPeriod, CouponTerms } from './coupon'

export interface HeldCoupon {
  id: Id
  couponNo: string | null
  period?: CouponPeriod | null
}

/** The member's coupons of one rule. */
export interface CouponGroup extends CouponTerms {
  coupons?: HeldCoupon[] | null
}

/** One coupon of the member. */
export interface MemberCouponRecord extends CouponTerms {
  couponData: HeldCoupon & { status: CouponDataStatus | null }
}

interface MemberCouponsQuery {
  prePage?: number
  page?: number
  querySatus?: CouponsQueryStatus
  couponType?: string
  subsiteId?: Id
  source?: string
  mode?: string
  excludeCrmCoupon?: boolean
}

const walletTypes = Object.values(CouponType)
  .filter((type) => couponKinds[type].isInWallet)
  .join(',')

const toMineQuery = ({ prePage, querySatus, subsiteId = '', ...query }: MemberCouponsQuery) => ({
  ...query,
  perPage: prePage,
  queryStatus: querySatus,
  subsiteId,
})

export const getCouponsGroupsMine = ({
  couponType,
  ...query
}: MemberCouponsQuery): Answer<PagedResult<CouponGroup>> =>
  get('/NUBRA-COUPON/front/coupon_groups/mine', {
    ...toMineQuery(query),
    couponTypes: couponType || walletTypes,
  })

export const getCouponsMine = (query: MemberCouponsQuery): Answer<PagedResult<MemberCouponRecord>> =>
  get('/NUBRA-COUPON/front/coupons/mine', {
    ...toMineQuery(query),
    includeTypes: walletTypes,
  })

/** What is left of a group that is on the screen. */
export const getCouponGroups = (group: { couponRuleId: Id; couponId: Id }): Answer<CouponGroup> =>
  get('/NUBRA-COUPON/front/coupon_groups/mine/by_coupon_rule', group)

export const getCouponById = (id: Id): Answer<MemberCouponRecord> =>
  get('/NUBRA-COUPON/front/coupons/{id}', { id })

export const getMineCouponCount = (
  query: { coupon_source: string; coupon_code_mode?: string },
  ignoreServiceError?: boolean,
): Answer<{ count: number }> => get('/NUBRA-COUPON/front/coupons/mine/count', query, { ignoreServiceError })

/** The code with which a coupon is used; it lasts `expireIn` seconds. */
export const postCouponConsumeCode = (coupon: {
  couponNo: string
}): Answer<{ code?: string | null; status?: CouponBizStatus | null; expireIn?: number | null } | null> =>
  post('/NUBRA-COUPON/front/coupons/consume_code', coupon, undefined, { ignoreNetworkError: true })

/** Puts received coupons, ten at most, into the member's wallet at Alipay. */
export const postCouponSendCardPackages = (cards: {
  channel: 'ALIPAY'
  coupon: object[]
}): Answer<{ coupons: object[] }> => post('/NUBRA-COUPON/front/coupons/send_card_packages', cards)
