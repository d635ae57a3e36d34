import type { MallActivityDetail } from '@/store/records/mallActivity'
import type { MallActivityRound, TicketRoundDateInfo } from '@/store/records/mallActivityCheckout'

import { type Answer, get, getList, getRecord, type Id } from '../client'

/** To a member it also tells whether they follow the initiator. */
export const getMallActivityDetail = (id: Id): Answer<MallActivityDetail> =>
  getRecord('/AFFILIATE-MARKETING/front/mall_activities/{id}', { id }, { usePublicWhenLogout: true })

export const getMallActivityShoppingGuide = (id: Id): Answer<MallActivityDetail['shoppingGuide']> =>
  get('/AFFILIATE-MARKETING/public/mall_activities/{id}/shopping_guide', { id })

export const getMallActivityAvatars = (id: Id): Answer<MallActivityDetail['wechatAvatars']> =>
  getList('/AFFILIATE-MARKETING/public/mall_activities/{id}/avatars', { id })

export const getMallActivityRewardTags = (id: Id): Answer<MallActivityDetail['shoppingRewardTag']> =>
  getList('/AFFILIATE-MARKETING/public/mall_activities/{id}/reward_tags', { id })

/** The malls that the activity is for. */
export const getMallActivitySubsites = (id: Id): Answer<{ id: number }[]> =>
  getList('/AFFILIATE-MARKETING/public/mall_activities/{id}/subsites', { id })

/** The earliest first. */
export const getActivityRoundDates = (id: Id): Answer<TicketRoundDateInfo[]> =>
  getList('/AFFILIATE-MARKETING/public/mall_activities/{id}/round_dates', { id })

/** The ids of the rounds are joined with ",". To a member it also tells how many tickets they may still buy. */
export const getActivityRoundInfos = (activityId: Id, roundIds?: string): Answer<MallActivityRound[]> =>
  getList(
    '/AFFILIATE-MARKETING/front/mall_activities/{activityId}/rounds',
    { activityId, roundIds },
    { usePublicWhenLogout: true },
  )
