import type { ActivityStatus } from '@/common/enums/campaign'
import type { CardCollectionExecuteStatus } from '@/common/enums/cardCollection'
import type {
  ActivitiesExecuteStatus,
  BlindBoxActivityStatus,
  OpenBoxExecuteStatus,
} from '@/common/enums/game'

import { type Answer, get, type Id, type PagedResult, type PageQuery, post } from '../client'

interface Game<Status> {
  id: Id
  name: string
  executeStatus: Status
}

export interface ScratchCardActivity extends Game<CardCollectionExecuteStatus> {
  showRewardRecord: boolean
}

export interface FlipCardActivity extends Game<ActivitiesExecuteStatus> {
  /** A JSON text. */
  pageConfig: string
}

export interface RedPackageRain extends Game<ActivityStatus> {
  /** Rich text. */
  description: string
  backgroundPicture?: { url: string }
  /** A JSON text. */
  pageConfig?: string
}

export interface OpenBoxActivity extends Game<OpenBoxExecuteStatus> {
  /** A JSON text. */
  pageConfig: string
  shareConfig?: { shareContent: string }
}

export type BlindBoxActivity = Game<BlindBoxActivityStatus>

export interface BlindBoxGoods {
  id: Id
  productId: Id
  productName: string
  pictureUrl: string
  price: number
}

export const getScratchCardActivities = (id: Id): Answer<ScratchCardActivity> =>
  get('/AFFILIATE-MARKETING/public/scratch_card_activities/{id}', { id })

export const getFlipCardActivitiesDetail = (id: Id): Answer<FlipCardActivity> =>
  get('/AFFILIATE-MARKETING/public/flip_card_activities/{id}', { id })

export const getRedPackageRainPageData = (id: Id): Answer<RedPackageRain> =>
  get('/AFFILIATE-MARKETING/public/red_package_rain_activities/{id}', { id })

export const getOpenBoxActivityById = (id: Id): Answer<OpenBoxActivity> =>
  get('/AFFILIATE-MARKETING/public/open_box_activities/{id}', { id })

export const getBlindBoxActivities = (query: PageQuery): Answer<PagedResult<BlindBoxActivity>> =>
  get('/AFFILIATE-MARKETING/public/blind_box_activities', query)

export const getBlindBoxActivityById = (id: Id): Answer<BlindBoxActivity> =>
  get('/AFFILIATE-MARKETING/front/blind_box_activities/{id}', { id }, { usePublicWhenLogout: true })

export const getBlindBoxActivityGoods = (id: Id, page: number): Answer<PagedResult<BlindBoxGoods>> =>
  get('/AFFILIATE-MARKETING/public/blind_box_activities/{id}/goods_infos', { id, page, perPage: 12 })

/** Buys one more draw with points. */
export const postLotteryActivitiesLotteryTimes = (activityId: Id): Answer =>
  post('/AFFILIATE-MARKETING/front/lottery_activities/lottery_times/by_point', { activityId })
