import type { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import {
  type CouponRuleDetail,
  getActivityCouponStatus,
  getCouponRuleDetail,
  getCouponSelectionActivity,
} from '@/services/coupons/coupon'
import {
  getCouponById,
  getCouponGroups,
  type HeldCoupon,
  type MemberCouponRecord,
} from '@/services/coupons/memberCoupon'
import { orNothing } from '@/session/orNothing'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/send-coupon/pages/coupon-details/index': {
      couponRuleId: Id
      /** One coupon of the member. */
      couponDataId?: Id
      /** The member's coupons of the rule, named by one of them. */
      couponsId?: Id
      /** The activity in which the coupon is offered. */
      couponActivityId?: Id
    }
  }
}

export type CouponQuery = ReturnType<
  typeof usePageQuery<'/subpackages/send-coupon/pages/coupon-details/index'>
>

export interface SelectionActivity {
  id: string
  executeStatus: string | null
  startTime: string | null
  endTime: string | null
  limitQuantityReached: boolean
}

/** A rule that may be received, one coupon of the member (`orderCoupon`), or all of them of a rule (`group`). */
export interface ShownCoupon {
  detail: Omit<CouponRuleDetail, 'quantity'>
  orderCoupon?: MemberCouponRecord
  group?: HeldCoupon[]
  activity?: SelectionActivity
}

export async function loadCoupon(query: CouponQuery): Promise<ShownCoupon | null> {
  const { couponRuleId, couponDataId, couponsId, couponActivityId } = query
  if (!couponRuleId) return null
  if (couponsId) return loadCouponGroups(couponRuleId, couponsId.split(',')[0]!)
  if (couponDataId) return loadMemberCoupon(couponRuleId, couponDataId)
  if (couponActivityId) return loadOfActivity(couponRuleId, couponActivityId)
  const { data: detail } = await getCouponRuleDetail({ id: couponRuleId })
  return isKnown(detail) ? { detail } : null
}

/** Without its rule there is nothing to tell of a coupon. */
const isKnown = (rule?: Partial<CouponRuleDetail> | null): rule is CouponRuleDetail => !!rule?.couponRule

async function loadCouponGroups(couponRuleId: string, couponId: string) {
  const { data } = await getCouponGroups({ couponRuleId, couponId })
  if (!data?.couponRule) return null
  const group = data.coupons ?? []
  const validity = group[0] && {
    consumeEffectivePeriodRule: { dynamicEffectivePeriod: 0, period: group[0].period },
  }
  return { detail: { ...data, ...validity }, group }
}

/** The coupon keeps the value and the dates with which it was given, whatever its rule says today. */
async function loadMemberCoupon(id: string, couponDataId: string) {
  const [{ data: rule }, { data: orderCoupon }] = await Promise.all([
    getCouponRuleDetail({ id }),
    getCouponById(couponDataId),
  ])
  if (!isKnown(rule)) return null
  const period = orderCoupon.couponData?.period
  const startTimeStr = period?.startTimeStr ?? period?.startTime
  const endTimeStr = period?.endTimeStr ?? period?.endTime
  const detail = {
    ...rule,
    couponValue: orderCoupon.couponValue ?? rule.couponValue,
    ...(endTimeStr && { consumeEffectivePeriodRule: { period: { ...period, startTimeStr, endTimeStr } } }),
  }
  return { detail, orderCoupon }
}

/** In an activity, it is the activity that says how the member stands to the coupon; else the rule does. */
async function loadOfActivity(id: string, activityId: string) {
  const [{ data: rule }, { data: activity }, standing] = await Promise.all([
    getCouponRuleDetail({ id }),
    getCouponSelectionActivity(activityId),
    orNothing(() => getActivityCouponStatus(activityId)),
  ])
  if (!isKnown(rule)) return null
  const states = standing?.data
  const state = states?.couponRules?.find(({ couponRuleId }) => String(couponRuleId) === id)
  const memberReceive = state && {
    bindable: state.bindable,
    couponReceiveStatus: state.couponReceiveStatus,
    reason: state.reason,
    used: false,
    bound: false,
  }
  return {
    detail: { ...rule, memberReceive: memberReceive ?? rule.memberReceive },
    activity: { ...activity, id: activityId, limitQuantityReached: !!states?.limitQuantityReached },
  }
}
