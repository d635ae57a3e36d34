import { AuditStatus, UserFollowState } from '@/common/enums/content'
import type { Id } from '@/services/client'
import type { NoteDetail } from '@/services/content/note'
import type { UserFollowRecord } from '@/services/content/userFollow'

/** Ids come as numbers and as texts. A visitor is nobody. */
export const isSameMember = (viewerId?: Id | null, memberId?: Id | null) =>
  viewerId !== undefined && viewerId !== null && String(viewerId) === String(memberId)

export const isFollowing = (record?: Pick<UserFollowRecord, 'userFollowState'> | null) =>
  record?.userFollowState === UserFollowState.Followed ||
  record?.userFollowState === UserFollowState.FollowEach

/** Why a note cannot be shown to this viewer, in the words that they are told. */
export function obstacleTo(note: NoteDetail | null | undefined, viewerId?: Id) {
  if (!note) return '您访问的笔记已被删除，请逛逛其他的优质笔记吧'
  if (note.auditStatus !== AuditStatus.Success && !isSameMember(viewerId, note.memberInfo?.memberId))
    return '您访问的笔记正在审核中，请逛逛其他的优质笔记吧'
  return undefined
}

/** Above a thousand, cut to tenths of a thousand: 1999 is "1.9k". One that is not known is left out. */
export function formatFigure(count?: number | null) {
  if (count === undefined || count === null) return ''
  return count > 1000 ? `${Math.floor(count / 100) / 10}k` : String(count)
}

export const countComments = (count?: number | null) =>
  count === undefined || count === null ? '评论' : `共${count}条评论`
