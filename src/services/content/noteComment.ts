import { type Answer, del, get, type Id, type PagedResult, type PageQuery, post } from '../client'

export interface NoteCommentReply {
  id: Id
  memberId: Id
  nickName?: string | null
  avatarUrl?: string | null
  identitySymbolUrl?: string | null
  content: string | null
  createTimeFormat?: string | null
  /** Missing when the comment itself is answered. */
  replyTargetMemberDetail?: { nickName?: string | null } | null
}

export interface NoteComment extends Omit<NoteCommentReply, 'replyTargetMemberDetail'> {
  replyQuantity?: number | null
  /** The first of the replies. */
  reply?: NoteCommentReply | null
}

export const getContentNoteComments = (query: PageQuery & { noteId: Id }): Answer<PagedResult<NoteComment>> =>
  get('/SHOW/public/note_comments', query)

/** Without the reply that the comment already brought. */
export const getContentCommentReplies = (
  query: PageQuery & { commentId: Id; exclusionReplyId?: Id },
): Answer<PagedResult<NoteCommentReply>> => get('/SHOW/public/note_comment_replies', query)

export const commentNote = (comment: { content: string; noteId: Id }): Answer =>
  post('/SHOW/front/note_comments', comment)

export const replyComment = (reply: {
  content: string
  noteId: Id
  commentId: Id
  targetReplyId?: Id
}): Answer => post('/SHOW/front/note_comment_replies', reply)

export const deleteComment = (id: Id): Answer => del('/SHOW/front/note_comments/{id}', { id })
