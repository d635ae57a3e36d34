import type { ActivityStatus, RewardType } from '@/common/enums/campaign'
import type { CardCollectionExecuteStatus } from '@/common/enums/cardCollection'
import type {
  ActivitiesExecuteStatus,
  BlindBoxActivityStatus,
  ExchangeMode,
  OpenBoxExecuteStatus,
} from '@/common/enums/game'

import { type Answer, get, getRecord, type Id, type PagedResult, type PageQuery, post } from '../client'
import type { GamePicture, GameShare, GameShareConfig } from './lottery'

interface Game<Status> {
  id: Id
  name: string | null
  executeStatus: Status | null
  startTime?: string | null
}

export interface ScratchCardActivity extends Game<CardCollectionExecuteStatus>, GameShare {
  /** Rich text. */
  description?: string | null
  showRewardRecord?: boolean | null
  backgroundPicture?: GamePicture | null
  /** A JSON text. */
  pageConfig?: string | null
  shareConfig?: GameShareConfig | null
  /** What a draw costs, once the free ones are used up. */
  point?: number | null
}

/** One way to earn draws. */
export interface ExchangeCondition {
  exchangeMode: ExchangeMode | null
  /** The points that a draw costs, or the friends who have to help. */
  consumeValue?: number | null
  /** The draws that their help earns. */
  exchangeValue?: number | null
  /** The most draws that can be earned this way. */
  exchangeLimit?: number | null
}

export interface FlipCardReward {
  rewardType?: RewardType | null
  /** The face of its card. */
  pictrueUrl?: string | null
}

export interface FlipCardActivity extends Game<ActivitiesExecuteStatus> {
  /** Rich text. */
  description?: string | null
  /** A JSON text. */
  pageConfig?: string | null
  exchangeConditions?: ExchangeCondition[] | null
  rewards?: FlipCardReward[] | null
  shareConfig?: GameShare | null
}

export interface RedPackageRain extends Game<ActivityStatus> {
  /** Rich text. */
  description?: string | null
  backgroundPicture?: GamePicture | null
  /** A JSON text. */
  pageConfig?: string | null
}

export interface OpenBoxActivity extends Game<OpenBoxExecuteStatus> {
  /** A JSON text. */
  pageConfig?: string | null
  exchangeConditions?: ExchangeCondition[] | null
  shareConfig?: GameShare | null
}

type BlindBoxPicture = 'background' | 'rule' | 'introduction' | 'cover' | 'package' | 'show'

export type BlindBoxPictures = Partial<Record<`${BlindBoxPicture}PictureUrl`, string | null>>

export interface BlindBoxActivityRecord extends Game<BlindBoxActivityStatus> {
  subsites?: { id: Id }[] | null
  endTime?: string | null
  /** Boxes are on sale. */
  salesStatus?: boolean | null
  /** The member has not reached the purchase limit. */
  memberDrawStatus?: boolean | null
  shareConfig?: GameShareConfig | null
  sharePictureUrl?: string | null
  shareContent?: string | null
  blindBoxActivity?: {
    price?: number | null
    pageShow?: BlindBoxPictures | null
  } | null
}

export interface BlindBoxGoodsInfo {
  id: Id
  productId: Id
  productName: string | null
  pictureUrl: string | null
  price: number | null
}

export const getScratchCardActivities = (id: Id): Answer<ScratchCardActivity> =>
  getRecord('/AFFILIATE-MARKETING/public/scratch_card_activities/{id}', { id })

export const getFlipCardActivitiesDetail = (id: Id): Answer<FlipCardActivity> =>
  getRecord('/AFFILIATE-MARKETING/public/flip_card_activities/{id}', { id })

export const getRedPackageRainPageData = (id: Id): Answer<RedPackageRain> =>
  getRecord('/AFFILIATE-MARKETING/public/red_package_rain_activities/{id}', { id })

export const getOpenBoxActivityById = (id: Id): Answer<OpenBoxActivity> =>
  getRecord('/AFFILIATE-MARKETING/public/open_box_activities/{id}', { id })

export const getBlindBoxActivities = (query: PageQuery): Answer<PagedResult<BlindBoxActivityRecord>> =>
  get('/AFFILIATE-MARKETING/public/blind_box_activities', query)

export const getBlindBoxActivityById = (id: Id): Answer<BlindBoxActivityRecord> =>
  getRecord('/AFFILIATE-MARKETING/front/blind_box_activities/{id}', { id }, { usePublicWhenLogout: true })

export const getBlindBoxActivityGoods = (id: Id, page: number): Answer<PagedResult<BlindBoxGoodsInfo>> =>
  get('/AFFILIATE-MARKETING/public/blind_box_activities/{id}/goods_infos', { id, page, perPage: 12 })

/** Buys one more draw with points. */
export const postLotteryActivitiesLotteryTimes = (activityId: Id): Answer =>
  post('/AFFILIATE-MARKETING/front/lottery_activities/lottery_times/by_point', { activityId })
