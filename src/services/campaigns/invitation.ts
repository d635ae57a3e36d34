import type { InvitationStatus } from '@/common/enums/campaign'

import { type Answer, get, type Id, type PagedResult, type PageQuery, post } from '../client'

export interface InvitationActivity {
  name: string
  status: InvitationStatus
}

export const getFontInVitationById = (id: Id): Answer<InvitationActivity> =>
  get('/AFFILIATE-MARKETING/front/invitations/{id}', { id }, { usePublicWhenLogout: true })

/** The code that tells whose friends have come. */
export const postFontInVitationShareCode = (id: Id): Answer<{ shareCode: string }> =>
  post('/AFFILIATE-MARKETING/front/invitations/{id}/share_code', undefined, { id })

export const getInvitationMineReward = (query: {
  id: Id
}): Answer<{ assetRewards?: unknown[]; coupons?: unknown[] }> =>
  get('/AFFILIATE-MARKETING/front/invitations/{id}/mine/rewards', query)

/** The friends that the member has invited. */
export const getInvitationMineRecord = (query: PageQuery & { id: Id }): Answer<PagedResult<unknown>> =>
  get('/AFFILIATE-MARKETING/front/invitations/{id}/mine/records', query)
