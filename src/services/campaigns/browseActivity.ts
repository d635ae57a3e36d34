import type { BrowseTargetPageType } from '@/common/enums/campaign'

import { type Answer, getList, getRecord, type Id, post } from '../client'

/** Earns points for staying on a page for a while. */
export interface BrowseActivity {
  id: Id
  /** How often it can be earned in a day. */
  dailyRewardLimit: number | null
  todayRewardCount: number | null
  todayTotalRewardPoint?: number | null
}

export interface BrowseTargetPage {
  targetPageType: BrowseTargetPageType
  goodsId?: Id | null
  productId?: Id | null
  merchantId?: Id | null
  subsiteId?: Id | null
  /** How long the member must stay. */
  browseSeconds: number
  /** Good for one report. */
  browseToken: string
}

/** The ids are joined with ",". */
export const getBrowsActivitiesByIds = (ids: string): Answer<BrowseActivity[]> =>
  getList(
    '/AFFILIATE-MARKETING/front/browse_activities?activityIds={ids}',
    { ids },
    { usePublicWhenLogout: true },
  )

export const getBrowseActivityTargetPageInfo = (id: Id): Answer<BrowseTargetPage> =>
  getRecord('/AFFILIATE-MARKETING/front/browse_activities/{id}/target_page_info', { id })

/** The member has stayed long enough. */
export const postBrowseRecord = (browseToken: string): Answer<{ rewardPoint?: number | null } | null> =>
  post('/AFFILIATE-MARKETING/front/browse_activities/browse_record', { browseToken }, undefined, {
    ignoreNetworkError: true,
  })
