import type {
  InvitationRecordresult,
  InvitationStatus,
  InviterAassetRewardsType,
} from '@/common/enums/campaign'
import type { ConsumeCondition, CouponType, CouponValueType } from '@/common/enums/coupon'

import {
  type Answer,
  get,
  getRecord,
  type Id,
  inQuiet,
  type PagedResult,
  type PageQuery,
  post,
} from '../client'

export interface InvitationAsset {
  type: InviterAassetRewardsType
  value?: number | string | null
  /** The unit. */
  name?: string | null
}

export interface InvitationTier {
  /** The friends that it takes. */
  stepValue: number | null
  ladderGiftPictureUrl?: string | null
  assetRewards?: InvitationAsset[] | null
  /** Names all of its coupons. */
  couponRewardName?: string | null
  coupons?: { couponType: CouponType; quantity?: number | null }[] | null
}

export type InvitationPicture =
  | 'bottomPicture'
  | 'markPicture'
  | 'buttonPicture'
  | 'sharePosterPicture'
  | 'shareSmallPicture'

/** Its pictures stand in `pageConfig`, or else in fields of their own. */
export interface InvitationActivity extends Partial<Record<`${InvitationPicture}Url`, string | null>> {
  name: string | null
  status: InvitationStatus | null
  startTimeStamp: number | null
  endTimeStamp: number | null
  inviteeCount?: number | null
  inviterRewards?: InvitationTier[] | null
  description?: string | null
  shareContent?: string | null
  pageConfig?: string | null
}

interface GrantedCoupon {
  name: string | null
  couponType: CouponType
  couponValue?: number | string | null
  couponValueType: CouponValueType
  startTime?: string | null
  endTime?: string | null
  quantity?: number | null
  usedLowestLimitType: ConsumeCondition
  usedLowestLimitValue?: number | null
}

export interface InvitationReward {
  assetRewards?: InvitationAsset[] | null
  coupons?: GrantedCoupon[] | null
  /** "INVITE_TO" for the friend who was invited. */
  rewardMember?: string | null
  stepValue?: number | null
  rewardReceiveStockOut?: boolean | null
  inviterRewardPictureUrl?: string | null
}

export interface InvitationRecord {
  avatarUrl?: string | null
  name?: string | null
  result?: InvitationRecordresult | null
  invitationTime?: string | null
}

export const getFontInVitationById = (id: Id): Answer<InvitationActivity> =>
  getRecord('/AFFILIATE-MARKETING/front/invitations/{id}', { id }, { usePublicWhenLogout: true })

/** The code that tells whose friends have come. */
export const postFontInVitationShareCode = (id: Id): Answer<{ shareCode: string }> =>
  post('/AFFILIATE-MARKETING/front/invitations/{id}/share_code', undefined, { id }, inQuiet)

export const getInvitationMineReward = (query: { id: Id }): Answer<InvitationReward | null> =>
  get('/AFFILIATE-MARKETING/front/invitations/{id}/mine/rewards', query)

/** The friends that the member has invited. */
export const getInvitationMineRecord = (
  query: PageQuery & { id: Id },
): Answer<PagedResult<InvitationRecord>> =>
  get('/AFFILIATE-MARKETING/front/invitations/{id}/mine/records', query, { ignoreNetworkError: true })
