import type { Id } from '../client'

/** A note as feeds and searches list it. */
export interface NoteListItem {
  noteId: Id
  /** "VIDEO", or anything else for pictures. */
  contentType: string
  title?: string | null
  coverUrl?: string | null
  coverWidth?: number | null
  coverHeight?: number | null
  /** At times a text. */
  likedCount?: number | string | null
  memberLiked?: boolean | null
  authorMemberId?: Id | null
  authorMemberInfo?: {
    avatarUrl?: string | null
    cornerIconUrl?: string | null
    nickName?: string | null
  } | null
}
