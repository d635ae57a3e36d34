import {
  type ActivityEventType,
  EventType,
  type RewardRecordStatus,
  type RewardType,
} from '@/common/enums/campaign'
import type {
  ActivitiesExecuteStatus,
  AvailableTimesType,
  ExchangeMode,
  LotteryCodeActivitiesDataNormalConditionType,
  LotteryStatus,
} from '@/common/enums/game'

import {
  type Answer,
  get,
  getList,
  getRecord,
  type Id,
  inQuiet,
  type PagedResult,
  type PageQuery,
  post,
  type ServiceResponse,
} from '../client'

export interface GamePicture {
  url?: string | null
}

/** What the card says and shows that a game is shared with. */
export interface GameShare {
  shareContent?: string | null
  sharePicture?: GamePicture | null
}

export interface GameShareConfig extends GameShare {
  /** The page offers to share. */
  status?: boolean | null
}

export interface WheelPictures {
  backgroundPicture?: GamePicture | null
  pointPicture?: GamePicture | null
  wheelPicture?: GamePicture | null
}

export interface WheelDrawActivity {
  executeStatus: ActivitiesExecuteStatus | null
  startTime?: string | null
  /** Rich text. */
  description?: string | null
  /** One for each segment. */
  rewards?: { sequence: number | null }[] | null
  pageShow?: (WheelPictures & { showRewardRecord?: boolean | null }) | null
  lottery?:
    | (GameShare & {
        name?: string | null
        /** What a draw costs when no exchange condition says. */
        point?: number | null
        /** A JSON text. */
        pageConfig?: string | null
      })
    | null
  shareConfig?: GameShareConfig | null
  exchangeConditions?: { exchangeMode: ExchangeMode | null; consumeValue?: number | null }[] | null
}

/** Counts that the server leaves out are 0. */
export interface LotteryTimes {
  availableTimes: number
  /** The server has not told that count: it decides itself. */
  isCountMissing?: boolean
  availableTimesType?: AvailableTimesType | null
  /** Draws that sharing can still earn. */
  shareAvailableTimes: number
  /** The server has not told the count of shares: it decides itself. */
  isShareCountMissing?: boolean
  /** Lottery codes that the help of friends can still earn. */
  awardAvailableTimes?: number | null
  /** Lottery codes that helping friends can still earn. */
  helpAvailableTimes?: number | null
  /** Draws that cost points. */
  pointExchangeAvailableTimes: number
  shorts?: { shortValue: number | null; extraExchangeValue: number | null }[] | null
}

type DrawEvent = `${ActivityEventType | EventType.RedPackageRain}`

export interface Draw {
  activityId: Id
  eventType: DrawEvent
  /** The draw is paid with points. */
  usingPoint?: boolean
}

export interface LotteryDrawResult {
  /** The position that has won, from 1. */
  sequence: number | null
  rewardType?: RewardType | null
  name?: string | null
  quantity?: number | null
  picture?: GamePicture | null
  tip?: string | null
}

export interface RewardRecord {
  /** The winner's, as the server has masked it. */
  mobile?: string | null
  reward?: { name?: string | null; rewardType?: RewardType | null; picture?: GamePicture | null } | null
  createTime?: string | null
  status?: RewardRecordStatus | null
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
  getRecord('/AFFILIATE-MARKETING/public/wheel_draw_activities/{id}', { id })

/** The conditions that keep the member from taking part. */
export const getLotteryCodeActivitiesNormalConditions = (
  id: Id,
): Answer<{ conditionType: LotteryCodeActivitiesDataNormalConditionType }[]> =>
  getList('/AFFILIATE-MARKETING/front/lottery_activities/{id}/normal_conditions', { id }, inQuiet)

const withCounts = (response: ServiceResponse<Partial<LotteryTimes>>): ServiceResponse<LotteryTimes> => {
  const { availableTimes, shareAvailableTimes, pointExchangeAvailableTimes } = response.data
  const data = {
    ...response.data,
    availableTimes: availableTimes ?? 0,
    isCountMissing: availableTimes == null,
    shareAvailableTimes: shareAvailableTimes ?? 0,
    isShareCountMissing: shareAvailableTimes == null,
    pointExchangeAvailableTimes: pointExchangeAvailableTimes ?? 0,
  }
  return { ...response, data }
}

export const getLotteryActivitiesMineLotteryTimes = (query: {
  id: Id
  eventType: DrawEvent
}): Answer<LotteryTimes> =>
  getRecord('/AFFILIATE-MARKETING/front/lottery_activities/{id}/mine/lottery_times', query).then(withCounts)

export const postLotteries = ({ activityId, ...draw }: Draw): Answer<LotteryDrawResult> =>
  post('/AFFILIATE-MARKETING/front/lottery_activities/{activityId}/lotteries', draw, { activityId })

/** What others have won. */
export const getLotteryActivitiesRewardRecord = (
  query: RewardRecordQuery,
): Answer<PagedResult<RewardRecord>> =>
  get('/AFFILIATE-MARKETING/public/lottery_activities/{id}/reward_records', query)

export const getLotteryActivitiesMineRewardRecord = (
  query: OwnRewardRecordQuery,
): Answer<PagedResult<RewardRecord>> =>
  get('/AFFILIATE-MARKETING/front/lottery_activities/{id}/mine/reward_records', query)

/** The draws that are left in a red-packet rain. */
export const getLotteryTime = (id: Id): Answer<Pick<LotteryTimes, 'availableTimes'>> =>
  getLotteryActivitiesMineLotteryTimes({ id, eventType: EventType.RedPackageRain })

/** A draw in a red-packet rain. */
export const postLottery = (
  activityId: Id,
  eventType: `${EventType.RedPackageRain}`,
): Answer<LotteryDrawResult> => postLotteries({ activityId, eventType })

export interface ListedLotteryCodeActivity {
  id: Id
  name: string | null
  executeStatus?: ActivitiesExecuteStatus | null
  lotteryStatus?: LotteryStatus | null
  startTimeStamp?: number | null
  drawTimeStamp?: number | null
  reward?: { name?: string | null; picture?: { url?: string | null } | null } | null
}

/** The ids are joined with ",". */
export const getLotteryCodeList = (ids: string): Answer<ListedLotteryCodeActivity[]> =>
  getList('/AFFILIATE-MARKETING/public/lottery_code_activities/by_ids', { ids })

/** Refused when the member takes part in an activity that excludes this one. */
export const searchRepelActivity = (id: Id): Answer =>
  get('/AFFILIATE-MARKETING/front/lottery_activities/{id}/repel_activities', { id })
