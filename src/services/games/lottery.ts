import { type ActivityEventType, EventType, type RewardRecordStatus } from '@/common/enums/campaign'
import type {
  ActivitiesExecuteStatus,
  LotteryCodeActivitiesDataNormalConditionType,
  LotteryStatus,
} from '@/common/enums/game'

import { type Answer, get, type Id, type PagedResult, type PageQuery, post } from '../client'

export interface WheelDrawActivity {
  name: string
  executeStatus: ActivitiesExecuteStatus
  rewards: unknown[]
  pageShow: { showRewardRecord: boolean }
  /** What a draw costs, once the free ones are used up. */
  lottery: { point: number }
}

export interface LotteryTimes {
  availableTimes: number
  /** Draws that cost points. */
  pointExchangeAvailableTimes: number
}

type DrawEvent = `${ActivityEventType | EventType.RedPackageRain}`

export interface Draw {
  activityId: Id
  eventType: DrawEvent
  /** The draw is paid with points. */
  usingPoint?: boolean
}

export interface DrawResult {
  /** The position that has won. */
  sequence: number
}

export interface RewardRecordQuery extends PageQuery {
  id: Id
  eventType?: ActivityEventType
}

export interface OwnRewardRecordQuery extends PageQuery {
  id: Id
  rewardStatus?: RewardRecordStatus
}

export const getFontWheelDrawActivityById = (id: Id): Answer<WheelDrawActivity> =>
  get('/AFFILIATE-MARKETING/public/wheel_draw_activities/{id}', { id })

/** The conditions that keep the member from taking part. */
export const getLotteryCodeActivitiesNormalConditions = (
  id: Id,
): Answer<{ conditionType: LotteryCodeActivitiesDataNormalConditionType }[]> =>
  get('/AFFILIATE-MARKETING/front/lottery_activities/{id}/normal_conditions', { id })

export const getLotteryActivitiesMineLotteryTimes = (query: {
  id: Id
  eventType: DrawEvent
}): Answer<LotteryTimes> =>
  get('/AFFILIATE-MARKETING/front/lottery_activities/{id}/mine/lottery_times', query)

export const postLotteries = ({ activityId, ...draw }: Draw): Answer<DrawResult> =>
  post('/AFFILIATE-MARKETING/front/lottery_activities/{activityId}/lotteries', draw, { activityId })

/** What others have won. */
export const getLotteryActivitiesRewardRecord = (query: RewardRecordQuery): Answer<PagedResult<unknown>> =>
  get('/AFFILIATE-MARKETING/public/lottery_activities/{id}/reward_records', query)

export const getLotteryActivitiesMineRewardRecord = (
  query: OwnRewardRecordQuery,
): Answer<PagedResult<{ status: RewardRecordStatus }>> =>
  get('/AFFILIATE-MARKETING/front/lottery_activities/{id}/mine/reward_records', query)

/** The draws that are left in a red-packet rain. */
export const getLotteryTime = (id: Id): Answer<Pick<LotteryTimes, 'availableTimes'>> =>
  getLotteryActivitiesMineLotteryTimes({ id, eventType: EventType.RedPackageRain })

/** A draw in a red-packet rain. */
export const postLottery = (activityId: Id, eventType: `${EventType.RedPackageRain}`): Answer =>
  postLotteries({ activityId, eventType })

export interface ListedLotteryCodeActivity {
  id: Id
  name: string
  executeStatus?: ActivitiesExecuteStatus | null
  lotteryStatus?: LotteryStatus | null
  startTimeStamp?: number | null
  drawTimeStamp?: number | null
  reward?: { name?: string | null; picture?: { url?: string | null } | null } | null
}

/** The ids are joined with ",". */
export const getLotteryCodeList = (ids: string): Answer<ListedLotteryCodeActivity[] | null> =>
  get('/AFFILIATE-MARKETING/public/lottery_code_activities/by_ids', { ids })

/** Refused when the member takes part in an activity that excludes this one. */
export const searchRepelActivity = (id: Id): Answer =>
  get('/AFFILIATE-MARKETING/front/lottery_activities/{id}/repel_activities', { id })
