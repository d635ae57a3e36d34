import { CardCollectionShareCodeType } from '@/common/enums/cardCollection'

import { type Answer, get, type Id, post } from '../client'

export interface HelpRecord {
  objectId: Id
  /** Who shared the link, and is being helped. */
  helpMemberId: Id
  type: CardCollectionShareCodeType
  /** Who helps. */
  memberId?: Id
}

export const postHelpRecords = (record: HelpRecord): Answer =>
  post('/AFFILIATE-MARKETING/front/help_records', record)

export const getOpenBoxInviteHelpRecordCount = (activityId: Id): Answer<{ helpCount: number } | null> =>
  get('/AFFILIATE-MARKETING/front/help_records/count', {
    objId: activityId,
    type: CardCollectionShareCodeType.OpenBox,
  })
