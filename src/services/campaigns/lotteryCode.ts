import type { LotteryPrizeStatus } from '@/common/enums/campaign'
import type {
  ActivitiesExecuteStatus,
  DrawStatus,
  LotteryExecuteStatus,
  LotteryStatus,
} from '@/common/enums/game'

import {
  type Answer,
  get,
  getList,
  getRecord,
  type Id,
  type PagedResult,
  type PageQuery,
  post,
} from '../client'
import type { GamePicture, GameShareConfig } from '../games/lottery'

export interface LotteryCodeActivity {
  name: string | null
  executeStatus: ActivitiesExecuteStatus | null
  lotteryStatus: LotteryStatus | null
  /** The server's time of this answer. */
  nowTimeStamp: number | null
  startTimeStamp: number | null
  endTimeStamp: number | null
  drawTimeStamp: number | null
  /** What one exchange for codes costs. */
  point?: number | null
  /** Rich text. */
  description?: string | null
  reward?: { name?: string | null; picture?: GamePicture | null } | null
  /** A JSON text. */
  pageConfig?: string | null
  shareContent?: string | null
  /** The title of a call for help. */
  shareAssistContent?: string | null
  shareConfig?: GameShareConfig | null
}

export interface LotteryCode {
  code: string
  drawStatus: DrawStatus | null
  executeStatus?: LotteryExecuteStatus | null
}

/** An activity in which the member holds codes, with the result of the best of them. */
export interface MyLottery extends Pick<LotteryCodeActivity, 'name' | 'reward'>, Omit<LotteryCode, 'code'> {
  id: Id
  drawTimeStamp?: number | null
  codeCount?: number | null
}

/** A code that has won, as the service desk reads it. */
export interface LotteryPrizeCode {
  code: string
  status: LotteryPrizeStatus | null
  subsiteName?: string | null
  /** Until when the prize is handed out. */
  rewardEndTimeStamp?: number | null
}

export const getLotteryCodeActivities = (id: Id): Answer<LotteryCodeActivity> =>
  getRecord('/AFFILIATE-MARKETING/public/lottery_code_activities/{id}', { id })

/** The codes that the member holds. */
export const getLotteryCodes = (activityId: Id): Answer<LotteryCode[]> =>
  getList('/AFFILIATE-MARKETING/front/lottery_code_activities/{activityId}/lottery_codes/mine', {
    activityId,
  })

/** Takes part; the answer is the new codes. */
export const postLotteryCodeActivities = (activityId: Id): Answer<LotteryCode[] | null> =>
  post('/AFFILIATE-MARKETING/front/lottery_code_activities/{activityId}/lottery_codes', undefined, {
    activityId,
  })

/** Takes part for points; the answer is the new codes. */
export const postLotteryCodeByPoint = (activityId: Id): Answer<LotteryCode[] | null> =>
  post('/AFFILIATE-MARKETING/front/lottery_code_activities/{activityId}/lottery_codes/by_point', undefined, {
    activityId,
  })

export const getMyLotteries = (query: PageQuery): Answer<PagedResult<MyLottery>> =>
  get('/AFFILIATE-MARKETING/front/lottery_code_activities/mine', query)

export const getLotteryPrizeCodes = (activityId: Id): Answer<LotteryPrizeCode[]> =>
  getList('/AFFILIATE-MARKETING/front/lottery_code_activities/{activityId}/reward_codes/mine', { activityId })
