import { ActivitiesExecuteStatus, ExchangeMode } from '@/common/enums/game'
import { isGameRunning, statusMessageOf } from '@/features/games/gameStatus'
import { type PagePictures, readPageConfig } from '@/features/games/readPageConfig'
import { todayIfDaily } from '@/features/games/useChances'
import type { LotteryTimes, WheelDrawActivity, WheelPictures } from '@/services/games/lottery'

type WheelDrawPageConfig = WheelPictures & PagePictures<'shareButtonPicture' | 'rewardPicture'>

/** A page configuration takes the place of all the activity's own pictures, also of those that it lacks. */
export const picturesOf = ({ lottery, pageShow }: WheelDrawActivity): WheelDrawPageConfig =>
  readPageConfig<WheelDrawPageConfig>(lottery?.pageConfig) ?? pageShow ?? {}

/** What a draw costs in points. */
export const getPoint = ({ exchangeConditions, lottery }: WheelDrawActivity) =>
  exchangeConditions?.find(({ exchangeMode }) => exchangeMode === ExchangeMode.PointConsume)?.consumeValue ??
  lottery?.point ??
  0

export const needsPoints = ({ availableTimes, pointExchangeAvailableTimes }: LotteryTimes) =>
  availableTimes <= 0 && pointExchangeAvailableTimes > 0

/** What a member is told in place of a draw. One without any chance is left to the server. */
export function obstacleOf(
  activity: WheelDrawActivity,
  { availableTimes, shareAvailableTimes }: LotteryTimes,
) {
  if (activity.executeStatus === ActivitiesExecuteStatus.Complete) return '活动已结束！'
  const isComing = activity.executeStatus === ActivitiesExecuteStatus.NotStarted
  if (!isComing && availableTimes <= 0 && shareAvailableTimes > 0) return '抽奖次数不足，快去分享吧'
  return statusMessageOf(activity)
}

export function getTip(activity: WheelDrawActivity, chances: LotteryTimes) {
  if (isGameRunning(activity) && needsPoints(chances)) return `${getPoint(activity)}积分兑换1次`
  return `${todayIfDaily(chances)}剩余抽奖次数：${isGameRunning(activity) ? chances.availableTimes : 0}`
}
