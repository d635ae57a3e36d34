import type { CheckinAssetRewardsType, CheckinStatus, SubscribeStatus } from '@/common/enums/member'

import { type Answer, get, type Id, post, type ServiceResponse } from '../client'
import type { RewardCoupon } from './memberGift'

export interface CheckinAssetReward {
  type: CheckinAssetRewardsType
  value: number | null
}

export interface CheckinReward {
  assetRewards?: CheckinAssetReward[] | null
  couponRewards?: RewardCoupon[] | null
}

/** What a number of days earns. */
export interface CheckinRewardRule extends CheckinReward {
  conditionValue: number | string
  receivedReward: boolean | null
}

export interface CheckinActivity {
  activityId: number
  status: CheckinStatus | null
  startTime: string | null
  endTime: string | null
  backgroundPictureUrl?: string | null
  /** JSON text: the list of tasks below the calendar. */
  pageConfig?: string | null
  daysRewardRuleVo?: CheckinReward | null
  continuonsCheckinRuleVos?: CheckinRewardRule[] | null
  totalCheckinRuleVos?: CheckinRewardRule[] | null
  specialDayRewardVos?: { specialDayTime: string | null }[] | null
  subscribeStatus: SubscribeStatus | null
  /** The malls of the group count the days together. */
  recordShare?: boolean | null
  sharePictureUrl?: string | null
  shareDescription?: string | null
}

export interface CheckinRecord {
  todayCheckin: boolean | null
  totalCount?: number | null
  continuousCheckinCount?: number | null
  /** The days, as the server writes dates. */
  checkinDateRecords?: string[] | null
  todayTotalRewardPoint?: number | null
}

export interface CheckinResult {
  rewardRule: CheckinReward
  successImgUrl?: string | null
  tip?: string | null
}

interface CheckinOfSubsite {
  activityId: Id
  subsiteId: Id
}

/** A rule that does not say after how many days it pays promises nothing. */
const wholeRules = (rules?: CheckinRewardRule[] | null) =>
  rules?.filter(({ conditionValue }) => conditionValue != null)

const withWholeRules = (response: ServiceResponse<CheckinActivity | null>) => {
  const { data } = response
  if (!data) return response
  const continuonsCheckinRuleVos = wholeRules(data.continuonsCheckinRuleVos)
  const totalCheckinRuleVos = wholeRules(data.totalCheckinRuleVos)
  return { ...response, data: { ...data, continuonsCheckinRuleVos, totalCheckinRuleVos } }
}

/** The check-in activity of a mall; empty when it has none. */
export const getActivities = ({ subsiteId }: { subsiteId: Id }): Answer<CheckinActivity | null> =>
  get('/AFFILIATE-MARKETING/front/checkin/activities', { subsiteId }, { usePublicWhenLogout: true }).then(
    withWholeRules,
  )

export const getFrontCheckinRecords = ({ activityId, subsiteId }: CheckinOfSubsite): Answer<CheckinRecord> =>
  get('/AFFILIATE-MARKETING/front/checkin/records', { activityId, subsiteId })

/** Checks the member in for today. */
export const postFrontCheckinRecords = (checkin: CheckinOfSubsite): Answer<CheckinResult> =>
  post('/AFFILIATE-MARKETING/front/checkin/records', checkin)
