import type { WatchWordActivityExecuteStatus, WatchWordEntrance } from '@/common/enums/campaign'
import type { CouponType } from '@/common/enums/coupon'

import { type Answer, get, getRecord, type Id, post } from '../client'

export interface WatchwordActivity {
  name: string | null
  executeStatus: WatchWordActivityExecuteStatus | null
  /** The rules, as HTML. */
  description?: string | null
  activityBackgroundPicture?: { url?: string | null } | null
  activityContentPicture?: { url?: string | null } | null
  buttonBackgroundPicture?: { url?: string | null } | null
  /** Whether members may ask for a watchword. */
  watchwordEntrance?: WatchWordEntrance | null
  endTime?: string | null
  subsites?: { id: Id }[] | null
}

export interface WatchwordReward {
  couponType?: CouponType | null
  name?: string | null
  startTime?: string | null
  endTime?: string | null
  picture?: { url?: string | null } | null
}

export const getWatchWordActivityById = (id: Id): Answer<WatchwordActivity> =>
  getRecord('/AFFILIATE-MARKETING/public/watchword_activities/{id}', { id })

/** A watchword that the member may pass on. */
export const getWatchword = (query: { id: Id }): Answer<{ watchword?: string | null } | null> =>
  get('/AFFILIATE-MARKETING/front/watchword_activities/{id}/watchword', query)

export const receiveWatchwordReward = ({
  id,
  watchword,
}: {
  id: Id
  watchword: string
}): Answer<WatchwordReward | null> =>
  post('/AFFILIATE-MARKETING/front/watchword_activities/{id}/reward', { watchword }, { id })
