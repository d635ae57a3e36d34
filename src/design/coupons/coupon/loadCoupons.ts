import { getEntryParams } from '@/design/shared/getEntryParams'
import type { PageInstance } from '@/platform/navigation/pageStack'
import type { Id } from '@/services/client'
import {
  type CouponRulesQuery,
  type CouponSelectionActivity,
  getActivityCouponStatus,
  getCouponRulesFrontStates,
  getCouponRulesStatic,
  getCouponSelectionActivity,
  type ShelfCoupon,
} from '@/services/coupons/coupon'
import { orNothing } from '@/session/orNothing'

import type { ChosenActivity } from './settings'

/** Asks how the member stands to these rules, and gives what puts that into a list. A failure changes nothing. */
export async function askStates(asked: ShelfCoupon[]) {
  const ids = asked.map(({ couponRule }) => couponRule.id).join(',')
  const answer = await orNothing(getCouponRulesFrontStates(ids))
  return (coupons: ShelfCoupon[]) =>
    coupons.map((coupon) => {
      const state = answer?.data?.find(({ id }) => id === coupon.couponRule.id)
      if (!state) return coupon
      const { couponReceiveStatus, bindable, coupons: held } = state
      return {
        ...coupon,
        memberReceive: { ...coupon.memberReceive, couponReceiveStatus, bindable, coupons: held },
      }
    })
}

/** Without its rule, a coupon can neither be asked about nor be drawn. */
const withRules = (coupons?: ShelfCoupon[] | null) => (coupons ?? []).filter((coupon) => coupon?.couponRule)

export async function loadCoupons(query: CouponRulesQuery, page: PageInstance) {
  const { entry, entryId } = await getEntryParams(page)
  const { data } = await getCouponRulesStatic({
    ...query,
    prePage: 100,
    page: 1,
    searchEntryType: entry,
    entryId,
  })
  const coupons = withRules(data?.result)
  if (coupons.length === 0) return coupons
  const withStates = await askStates(coupons)
  return withStates(coupons)
}

/** As `askStates`, for the coupons of an activity. */
export async function askActivityStates(activityId: Id) {
  const status = (await getActivityCouponStatus(activityId).catch(() => undefined))?.data
  return <Activity extends CouponSelectionActivity>(activity: Activity): Activity => {
    if (!status) return activity
    const couponRules = activity.couponRules?.map((coupon) => {
      const state = status.couponRules?.find(({ couponRuleId }) => couponRuleId === coupon.couponRule.id)
      if (!state) return coupon
      const { couponReceiveStatus, bindable, reason } = state
      return {
        ...coupon,
        memberReceive: { couponReceiveStatus, bindable, reason, used: false, bound: false },
      }
    })
    return { ...activity, couponRules, limitQuantityReached: status.limitQuantityReached }
  }
}

/** The operator's order first, then what the activity has got since. */
export function inChosenOrder(coupons: ShelfCoupon[], chosen: ChosenActivity['couponRules'] = []) {
  const first = chosen.flatMap(
    ({ couponRule }) => coupons.find((coupon) => coupon.couponRule.id === couponRule?.id) ?? [],
  )
  return [...new Set([...first, ...coupons])]
}

export type LoadedActivity = CouponSelectionActivity & { couponRules: ShelfCoupon[] }

export async function loadActivity({
  id,
  couponRules,
}: ChosenActivity & { id: Id }): Promise<LoadedActivity> {
  const [{ data }, withStates] = await Promise.all([getCouponSelectionActivity(id), askActivityStates(id)])
  return withStates({ ...data, couponRules: inChosenOrder(withRules(data.couponRules), couponRules) })
}
