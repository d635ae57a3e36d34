import type { WatchWordActivityExecuteStatus } from '@/common/enums/campaign'
import type { CouponType } from '@/common/enums/coupon'

import { type Answer, get, type Id, post } from '../client'

export interface WatchwordActivity {
  name: string
  executeStatus: WatchWordActivityExecuteStatus
}

export interface WatchwordReward {
  couponType: CouponType
  name: string
  startTime: string
  endTime: string
  picture?: { url: string }
}

export const getWatchWordActivityById = (id: Id): Answer<WatchwordActivity> =>
  get('/AFFILIATE-MARKETING/public/watchword_activities/{id}', { id })

/** A watchword that the member may pass on. */
export const getWatchword = (query: { id: Id }): Answer<{ watchword: string }> =>
  get('/AFFILIATE-MARKETING/front/watchword_activities/{id}/watchword', query)

export const receiveWatchwordReward = ({
  id,
  watchword,
}: {
  id: Id
  watchword: string
}): Answer<WatchwordReward> =>
  post('/AFFILIATE-MARKETING/front/watchword_activities/{id}/reward', { watchword }, { id })
