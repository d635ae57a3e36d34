import type {
  SharePageActivityEventType,
  SharePageActivityStatus,
  SharePageMemberType,
} from '@/common/enums/campaign'
import type { CouponType, CouponValueType } from '@/common/enums/coupon'

import { type Answer, get, getRecord, type Id, type PagedResult } from '../client'

export interface SharePageCoupon {
  couponType: CouponType
  couponValue?: { type: CouponValueType; value?: number | string | null } | null
  quantity?: number | null
}

export interface SharePageRule {
  eventType: SharePageActivityEventType
  /** What every `stepValue` friends earn. */
  rewardItem: { stepValue: number | null; point?: number | null; coupons?: SharePageCoupon[] | null }
}

export interface SharePageActivity {
  status: SharePageActivityStatus | null
  startTime: string | null
  endTime: string | null
  subsites?: { id: Id }[] | null
  backgroundPicture?: { url?: string | null } | null
  /** Rich text. */
  description?: string | null
  /** The page that is to be shared. */
  pageInfo?: { id: Id; name?: string | null } | null
  rewards?: SharePageRule[] | null
}

export interface SharePageVisit {
  accessId: Id
  accessMemberAvatar?: string | null
  accessMemberNickname?: string | null
  accessMemberType?: SharePageMemberType | null
  /** In seconds. */
  accessTime: number | null
}

export interface SharePageStatistics {
  accessCount?: number | null
  registerCount?: number | null
}

export interface SharePageRewardRecords {
  assetRewards?: { name: string | null; rewardValue: number | null; rewardTime: number | null }[] | null
  couponRewards?:
    | { couponId: Id; couponRuleId: Id; couponName: string | null; rewardTime: number | null }[]
    | null
}

/** Who came through the page that the member shared. */
export const getSharePageActivityAccessLogs = (
  id: Id,
  subsiteId: Id,
  page: number,
): Answer<PagedResult<SharePageVisit>> =>
  get('/AFFILIATE-MARKETING/front/share_page_activities/{id}/mine/access_logs', {
    id,
    page,
    subsiteId,
    perPage: 12,
  })

export const getSharePageActivityDetail = (id: Id): Answer<SharePageActivity> =>
  getRecord('/AFFILIATE-MARKETING/public/share_page_activities/{id}', { id })

export const getSharePageActivityAccessQuantityStatistics = (
  id: Id,
  subsiteId: Id,
): Answer<SharePageStatistics> =>
  getRecord('/AFFILIATE-MARKETING/front/share_page_activities/{id}/mine/access_quantity_statistics', {
    id,
    subsiteId,
  })

/** What sharing has earned the member. */
export const getSharePageActivityRewardRecords = (id: Id, subsiteId: Id): Answer<SharePageRewardRecords> =>
  get('/AFFILIATE-MARKETING/front/share_page_activities/{id}/mine/reward_records', { id, subsiteId })
