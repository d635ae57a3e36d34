import type { BrowseTargetPageType } from '@/common/enums/campaign'

import { type Answer, get, type Id } from '../client'

/** Earns points for staying on a page for a while. */
export interface BrowseActivity {
  id: Id
  /** How often it can be earned in a day. */
  dailyRewardLimit: number
  todayRewardCount: number
  todayTotalRewardPoint?: number
}

export interface BrowseTargetPage {
  targetPageType: BrowseTargetPageType
  goodsId?: Id
  merchantId?: Id
}

/** The ids are joined with ",". */
export const getBrowsActivitiesByIds = (ids: string): Answer<BrowseActivity[]> =>
  get(
    '/AFFILIATE-MARKETING/front/browse_activities?activityIds={ids}',
    { ids },
    { usePublicWhenLogout: true },
  )

export const getBrowseActivityTargetPageInfo = (id: Id): Answer<BrowseTargetPage> =>
  get('/AFFILIATE-MARKETING/front/browse_activities/{id}/target_page_info', { id })
