import type { SharePageActivityStatus } from '@/common/enums/campaign'

import { type Answer, get, type Id, type PagedResult } from '../client'

/** Who came through the page that the member shared. */
export const getSharePageActivityAccessLogs = (
  id: Id,
  subsiteId: Id,
  page: number,
): Answer<PagedResult<unknown>> =>
  get('/AFFILIATE-MARKETING/front/share_page_activities/{id}/mine/access_logs', {
    id,
    page,
    subsiteId,
    perPage: 12,
  })

export const getSharePageActivityDetail = (id: Id): Answer<{ status: SharePageActivityStatus }> =>
  get('/AFFILIATE-MARKETING/public/share_page_activities/{id}', { id })

export const getSharePageActivityAccessQuantityStatistics = (
  id: Id,
  subsiteId: Id,
): Answer<{ accessCount: number; registerCount: number }> =>
  get('/AFFILIATE-MARKETING/front/share_page_activities/{id}/mine/access_quantity_statistics', {
    id,
    subsiteId,
  })

/** What sharing has earned the member. */
export const getSharePageActivityRewardRecords = (
  id: Id,
  subsiteId: Id,
): Answer<{ assetRewards: unknown[]; couponRewards: unknown[] }> =>
  get('/AFFILIATE-MARKETING/front/share_page_activities/{id}/mine/reward_records', { id, subsiteId })
