import type { ActivitiesExecuteStatus, DrawStatus, LotteryExecuteStatus } from '@/common/enums/game'

import { type Answer, get, type Id, post } from '../client'

export interface LotteryCodeActivity {
  name: string
  executeStatus: ActivitiesExecuteStatus
}

export interface LotteryCode {
  code: string
  drawStatus: DrawStatus
  executeStatus?: LotteryExecuteStatus
}

export const getLotteryCodeActivities = (id: Id): Answer<LotteryCodeActivity> =>
  get('/AFFILIATE-MARKETING/public/lottery_code_activities/{id}', { id })

/** The codes that the member holds. */
export const getLotteryCodes = (activityId: Id): Answer<LotteryCode[]> =>
  get('/AFFILIATE-MARKETING/front/lottery_code_activities/{activityId}/lottery_codes/mine', { activityId })

/** Takes part; the answer is the new codes. */
export const postLotteryCodeActivities = (activityId: Id): Answer<LotteryCode[]> =>
  post('/AFFILIATE-MARKETING/front/lottery_code_activities/{activityId}/lottery_codes', undefined, {
    activityId,
  })

/** Takes part for points; the answer is the new codes. */
export const postLotteryCodeByPoint = (activityId: Id): Answer<LotteryCode[]> =>
  post('/AFFILIATE-MARKETING/front/lottery_code_activities/{activityId}/lottery_codes/by_point', undefined, {
    activityId,
  })
