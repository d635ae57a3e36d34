import { type Answer, del, get, type Id, type PagedResult, type PageQuery, post } from '../client'
import type { ListedNote } from './note'
import type { UserFollow } from './userFollow'

/** A member as the community knows them. */
export interface ContentUser {
  identitySymbolUrl?: string | null
}

export interface FollowQuery extends PageQuery {
  memberId: Id
  followType: 'FOLLOW' | 'FAN'
}

export const getContentUserInfo = (memberId: string): Answer<ContentUser> =>
  get('/SHOW/public/users/{memberId}', { memberId })

/** Whom a member follows, or who follows them. */
export const getContentUserFollow = (query: FollowQuery): Answer<PagedResult<UserFollow>> =>
  get('/SHOW/public/user_follows', query)

export const getContentUserNotes = (memberId: Id, query: PageQuery): Answer<PagedResult<ListedNote>> =>
  get('/SHOW/public/users/{memberId}/notes', { ...query, memberId })

export const getContentUserCollected = (memberId: Id, query: PageQuery): Answer<PagedResult<ListedNote>> =>
  get('/SHOW/public/users/{memberId}/collected_notes', { ...query, memberId })

export const setBlacklists = (memberId: Id): Answer => post('/SHOW/front/blacklists', { memberId })

export const getBlacklists = (memberId: Id): Answer<{ id: Id } | null> =>
  get('/SHOW/front/blacklists', { memberId })

export const deleteBlacklists = (id: Id): Answer => del('/SHOW/front/blacklists/{id}', { id })
