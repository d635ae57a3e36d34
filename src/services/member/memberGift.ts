import type { BillConditionUseTypeEnum } from '@/common/enums/campaign'
import type { ConsumeCondition, CouponType, CouponValueType } from '@/common/enums/coupon'
import type { ShowStatusEnum, UpgradeGiftRewardType, UpgradeGiftStatus } from '@/common/enums/member'

import { type Answer, get, type Id, type PagedResult, type PageQuery, post } from '../client'

/** What a member gets for having reached a level. */
export interface UpgradeGiftReward {
  rewardId: Id
  giftBag: Id
  rewardType: UpgradeGiftRewardType
  rewardValue: number
  status: UpgradeGiftStatus
  name?: string
  couponType?: CouponType
  couponValue?: { type: CouponValueType; value: number }
  condition?: ConsumeCondition
  conditionLowerValue?: number
  startTime?: string
  endTime?: string
}

export interface UpgradeGiftRewardCount {
  showStatusEnum: ShowStatusEnum
  waitForReceivingCount: number
}

export interface BirthdayGift {
  id: Id
  picture?: { url: string }
  /** The member can claim it now. */
  receive: boolean
  received: boolean
}

/** A coupon as campaigns give it. */
export interface RewardCoupon {
  name: string
  couponType: CouponType
  couponValue: number
  couponValueType: CouponValueType
  startTime: string
  endTime: string
  quantity: number
  usedLowestLimitType: ConsumeCondition
  usedLowestLimitValue: number
}

/** What a mall gives to a member who has just registered. */
export interface RegisterReward {
  coupons?: RewardCoupon[]
  point?: number
  experience?: number
  experienceAlias?: string
  billConditionUseType?: BillConditionUseTypeEnum
  pictureUrl?: string
  /** A JSON text. */
  pageConfig?: string
}

export const getUpgradeGiftRewardCount = (): Answer<UpgradeGiftRewardCount> =>
  get('/AFFILIATE-MARKETING/front/upgrade_gift_activities/reward_count', undefined, {
    ignoreServiceError: true,
  })

export const getUpgradeGiftRewardDetial = (query: PageQuery): Answer<PagedResult<UpgradeGiftReward>> =>
  get('/AFFILIATE-MARKETING/front/upgrade_gift_activities/reward_detial', query)

export const postReceiveUpgradeGiftReward = (
  reward: Pick<UpgradeGiftReward, 'giftBag' | 'rewardId' | 'rewardType'>,
): Answer => post('/AFFILIATE-MARKETING/front/upgrade_gift_activities/reward/receive', reward)

export const getBirthdayCaringActivities = (): Answer<BirthdayGift[]> =>
  get('/AFFILIATE-MARKETING/front/birthday_caring_activities/mine')

/** Answered with status 201 when the member has got the gift. */
export const postReceiverontBirthdayCaringActivities = (id: Id, subsiteId: Id): Answer =>
  post('/AFFILIATE-MARKETING/front/birthday_caring_activities/{id}/received', { subsiteId, id }, { id })

/** The picture by which visitors are asked to register stands in `pageConfig`, a JSON text. */
export const getRegisterEvent = (): Answer<{ pageConfig?: string }> =>
  get('/AFFILIATE-MARKETING/public/register_events')

export const getRegisterReward = (query: { subsiteId: string }): Answer<RegisterReward | null> =>
  get('/AFFILIATE-MARKETING/front/register_events/reward', query)
