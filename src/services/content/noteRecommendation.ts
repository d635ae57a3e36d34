import { type Answer, get, type Id, type PagedResult } from '../client'
import type { NoteListItem } from './noteListItem'

/** A merchant with its notes. */
export interface BrandNotesEntry {
  id: Id
  name: string | null
  subsiteId: Id
  newNote?: boolean | null
  notes?: NoteListItem[] | null
}

export interface RecommendationQuery {
  page: number
  count: number
  autoReset: true
  showTop: true
  recommendSwitch: true
}

export interface VideoRecommendationQuery extends RecommendationQuery {
  contentType: 'VIDEO'
  sessionName: 'single_video'
}

export interface FollowedNoteQuery {
  page: number
  pageSize: number
  /** Empty while nobody is logged in. */
  memberId: Id
}

export interface BrandNoteQuery {
  page: number
  pageSize: number
  subsiteFloorName: string
  subsiteId: Id
}

export const getRecommendedNotesRecommendation = (
  query: RecommendationQuery,
): Answer<PagedResult<NoteListItem>> => get('/SHOW/public/recommended_notes', query)

export const getRecommendedVideoNoteIds = (query: VideoRecommendationQuery): Answer<PagedResult<Id>> =>
  get('/SHOW/public/recommended_notes/ids', query)

/** The notes of those whom the member follows. */
export const getRecommendedNotesFollowed = (query: FollowedNoteQuery): Answer<PagedResult<NoteListItem>> =>
  get('/SHOW/public/recommended_notes/followed', query)

/** The brands of a floor, each with its notes. */
export const getRecommendedNotesBrandList = (query: BrandNoteQuery): Answer<PagedResult<BrandNotesEntry>> =>
  get('/SHOW/public/recommended_notes/brands', query)
