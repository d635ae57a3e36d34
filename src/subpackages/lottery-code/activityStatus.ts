import { ActivitiesExecuteStatus, DrawStatus, LotteryExecuteStatus, LotteryStatus } from '@/common/enums/game'
import type { LotteryCode, LotteryCodeActivity } from '@/services/campaigns/lotteryCode'

/** Where the member stands in the activity. */
export enum ActivityStatus {
  NotStarted = 'NOT_STARTED',
  NotParticipate = 'NOT_PARTICIPATE',
  Participate = 'PARTICIPATE',
  /** Over, and not yet drawn. */
  Complete = 'COMPLETE',
  NotRewarded = 'NOT_REWARDED',
  Rewarded = 'REWARDED',
}

export function activityStatusOf(
  { executeStatus, lotteryStatus }: Pick<LotteryCodeActivity, 'executeStatus' | 'lotteryStatus'>,
  isParticipation: boolean,
  codes: LotteryCode[],
) {
  if (executeStatus === ActivitiesExecuteStatus.Started) {
    return isParticipation ? ActivityStatus.Participate : ActivityStatus.NotParticipate
  }
  if (executeStatus !== ActivitiesExecuteStatus.Complete) return ActivityStatus.NotStarted
  if (lotteryStatus === LotteryStatus.NotRewarded) return ActivityStatus.Complete
  const has = (result: DrawStatus) => codes.some(({ drawStatus }) => drawStatus === result)
  if (has(DrawStatus.Rewarded)) return ActivityStatus.Rewarded
  // At the draw, the codes may have been read a moment before the activity.
  return has(DrawStatus.None) ? ActivityStatus.Complete : ActivityStatus.NotRewarded
}

/** What the draw has made of a code; nothing before the draw, or where it is not known. */
export function resultOf({ drawStatus, executeStatus }: Omit<LotteryCode, 'code'>) {
  if (!drawStatus || drawStatus === DrawStatus.None) return undefined
  if (executeStatus === LotteryExecuteStatus.Received) return '已兑换'
  if (drawStatus === DrawStatus.NotRewarded) return '未中奖'
  return drawStatus === DrawStatus.Rewarded ? '已中奖' : undefined
}
