import {
  type Answer,
  del,
  get,
  getRecord,
  type Id,
  inQuiet,
  type PagedResult,
  type PageQuery,
  post,
} from '../client'
import type { PostedNote } from './note'
import type { UserFollowRecord } from './userFollow'

export interface MemberInteractInfo {
  noteCount?: number | null
  followRecordCount?: number | null
  fansCount?: number | null
  /** What the member's notes have received. */
  likedCount?: number | null
  collectCount?: number | null
  likedAndCollectCount?: number | null
}

/** The merchant for which a member works. */
export interface MemberMerchant {
  id: Id
  subsiteId: number
  name: string | null
  logoPicUrl?: string | null
  floor?: { name?: string | null; address?: string | null }[] | null
}

/** A member as the community knows them. */
export interface ContentUserInfo {
  nickName?: string | null
  pic?: string | null
  identitySymbolUrl?: string | null
  gender?: string | null
  cityName?: string | null
  /** How the viewer stands to the member. */
  userFollowStateVo?: UserFollowRecord | null
  memberInteractInfoVo?: MemberInteractInfo | null
  merchant?: MemberMerchant | null
}

/** A member in a follow list, and how the viewer stands to them. */
export interface FollowListRow extends UserFollowRecord {
  memberId: Id
  nickName?: string | null
  avatar?: string | null
  identitySymbolUrl?: string | null
}

export interface FollowQuery extends PageQuery {
  memberId: Id
  /** "FOLLOW" or "FAN". */
  followType: string
}

export const getContentUserInfo = (memberId: string): Answer<ContentUserInfo> =>
  getRecord('/SHOW/public/users/{memberId}', { memberId })

/** Whom a member follows, or who follows them. */
export const getContentUserFollow = (query: FollowQuery): Answer<PagedResult<FollowListRow>> =>
  get('/SHOW/public/user_follows', query)

export const getContentUserNotes = (memberId: Id, query: PageQuery): Answer<PagedResult<PostedNote>> =>
  get('/SHOW/public/users/{memberId}/notes', { ...query, memberId })

export const getContentUserCollected = (memberId: Id, query: PageQuery): Answer<PagedResult<PostedNote>> =>
  get('/SHOW/public/users/{memberId}/collected_notes', { ...query, memberId })

export const setBlacklists = (memberId: Id): Answer => post('/SHOW/front/blacklists', { memberId })

export const getBlacklists = (memberId: Id): Answer<{ id: Id } | null> =>
  get('/SHOW/front/blacklists', { memberId }, inQuiet)

export const deleteBlacklists = (id: Id): Answer => del('/SHOW/front/blacklists/{id}', { id })
