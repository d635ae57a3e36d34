import type { PostedNote } from '@/services/content/note'
import type { NoteListItem } from '@/services/content/noteListItem'

import type { NoteItemProps } from './NoteItem'

/** What a card shows of a note in a list. */
export const transformNoteItemProps = (note: NoteListItem): NoteItemProps => ({
  id: note.noteId,
  coverUrl: note.coverUrl,
  coverWidth: note.coverWidth,
  coverHeight: note.coverHeight,
  contentType: note.contentType,
  title: note.title,
  avatarUrl: note.authorMemberInfo?.avatarUrl,
  identityIconUrl: note.authorMemberInfo?.cornerIconUrl,
  nickName: note.authorMemberInfo?.nickName,
  isMemberLike: note.memberLiked,
  likeCount: note.likedCount,
})

/** What a card shows of a note on a member's home, on a topic's page or among the drafts. */
export const transformPostedNote = ({ memberInfo: author, ...note }: PostedNote): NoteItemProps => ({
  id: note.id,
  coverUrl: note.coverUrl,
  coverWidth: note.coverWidth,
  coverHeight: note.coverHeight,
  contentType: note.contentType,
  title: note.title,
  avatarUrl: author?.avatarUrl,
  identityIconUrl: author?.identitySymbolUrl || author?.socialIdentityTagCornerIconUrl,
  nickName: author?.nickName,
  isMemberLike: note.memberLike,
  likeCount: note.likeCount,
  viewCount: note.viewCount,
})
