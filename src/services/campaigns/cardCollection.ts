import {
  type CardCollectionExecuteStatus,
  CardCollectionShareCodeType,
  type CardCollectionTimeRuleType,
} from '@/common/enums/cardCollection'

import { type Answer, get, type Id, post, put } from '../client'

/** With the code of whoever shared the link, the activity knows whom its visitor came from. */
const sharedBy = (shareCode?: string) => ({ headers: { shareCode } })

export const getCardCollections = (
  id: Id,
  shareCode?: string,
): Answer<{ executeStatus: CardCollectionExecuteStatus }> =>
  get('/AFFILIATE-MARKETING/front/card_collections/{id}', { id }, sharedBy(shareCode))

export const getCardCollectionMine = (id: Id, shareCode?: string): Answer =>
  get('/AFFILIATE-MARKETING/front/card_collections/{id}/mine', { id }, sharedBy(shareCode))

/** Draws the cards that a rule has earned the member. */
export const postCardCollectionPuzzle = (
  id: Id,
  rule: CardCollectionTimeRuleType,
): Answer<{ cardPicture: { path: string } }[]> =>
  post('/AFFILIATE-MARKETING/front/card_collection_cards/{id}/receive_puzzle/{rule}', undefined, { id, rule })

export const getCardCollectionShareCode = (id: Id, subsiteId?: Id): Answer<{ shareCode: string }> =>
  post(
    '/AFFILIATE-MARKETING/front/card_collection_cards/{id}/{type}/share',
    {},
    { id, type: CardCollectionShareCodeType.CardCollection },
    { headers: { subsiteId } },
  )

export const giveCardCollectionPuzzle = (cardId: Id): Answer =>
  put('/AFFILIATE-MARKETING/front/card_collection_cards/{cardId}/give', undefined, { cardId })

export const receiveGiveCardCollectionPuzzle = (cardId: Id, giveMemberId: Id): Answer =>
  post('/AFFILIATE-MARKETING/front/card_collection_cards/{cardId}/receive_give', { giveMemberId }, { cardId })

/** Turns a whole set of cards into the right to a reward. */
export const compositeCardCollection = (id: Id): Answer =>
  post('/AFFILIATE-MARKETING/front/card_collection_cards/{id}/composite', undefined, { id })

export const receiveCardCollection = (id: Id, rewardId: Id): Answer =>
  post('/AFFILIATE-MARKETING/front/card_collections/{id}/receive', { rewardId }, { id })
