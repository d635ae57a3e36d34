import { type Answer, getList, type Id } from '../client'

type ActivitySubsites = Answer<{ id: Id }[]>

export const getLotteryActivitiesSubsites = (id: Id): Answer<{ id: Id }[]> =>
  getList('/AFFILIATE-MARKETING/public/lottery_activities/{id}/subsites', { id })

export const getCardCollectionsSubsites = (id: Id): ActivitySubsites =>
  getList('/AFFILIATE-MARKETING/public/card_collections/{id}/subsites', { id })

export const getInvitationsSubsites = (id: Id): ActivitySubsites =>
  getList('/AFFILIATE-MARKETING/public/invitations/{id}/subsites', { id })
