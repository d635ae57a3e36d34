import { configuredPage } from '@/links/webPage'
import { appRouter } from '@/platform/navigation/appRouter'
import { usePageInstance } from '@/platform/navigation/PageHost'
import type { Id } from '@/services/client'

/** What the machine and its list of prizes are opened with. */
export interface LotteryCoupon {
  coupon: { couponData: { id: Id } }
  lotteryActivityId?: Id
}

export const goSlotMachine = (record: LotteryCoupon) =>
  appRouter.navigateTo({ ...configuredPage('/subpackages/slot-machine/pages/machine/index'), record })

export const goWinRewards = (record: LotteryCoupon) =>
  appRouter.navigateTo({ ...configuredPage('/subpackages/slot-machine/pages/win-rewards/index'), record })

/** Nothing for a page that was opened by its address alone, or for a coupon without an activity. */
export function useLotteryCoupon() {
  const record = usePageInstance().record as LotteryCoupon | undefined
  if (!record?.lotteryActivityId) return undefined
  return { record, activityId: record.lotteryActivityId, couponId: Number(record.coupon.couponData.id) }
}
