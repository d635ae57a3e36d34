import { ContentUserBehavior } from '@/common/enums/content'
import { useAction } from '@/components/hooks/useAction'
import { showLoadingWhile } from '@/platform/overlays/loading'
import type { Id } from '@/services/client'
import { cancelLikeNote, likeNote, postBehaviorRecords } from '@/services/content/note'
import type { NoteListItem } from '@/services/content/noteListItem'
import { captureException } from '@/services/errorReporter'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { isMemberLogin } from '@/session/login/loginStatus'
import { rememberCurrent } from '@/session/rememberCurrent'

import { tellReaction, useToldReaction } from './noteReaction'

type Likeable = Pick<NoteListItem, 'noteId' | 'memberLiked' | 'likedCount'>

/** Gives the note that was tapped its new heart and count, and every other note back as it is. */
export type LikeChange = <Note extends Likeable>(note: Note) => Note

export const toLikeChange =
  (noteId: Id, memberLiked: boolean): LikeChange =>
  (note) => {
    // A list that was loaded meanwhile has counted the like already.
    if (String(note.noteId) !== String(noteId) || !!note.memberLiked === memberLiked) return note
    return {
      ...note,
      memberLiked,
      likedCount: Math.max((Number(note.likedCount) || 0) + (memberLiked ? 1 : -1), 0),
    }
  }

/**
 * What a tap on the heart of a `NoteItem` does. The notes change once the back end has agreed, and with each like that
 * the member gives or takes back on another page.
 *
 *     const onChangeLikeStatus = useNoteLike((change) => setNotes((notes) => notes.map(change)))
 */
export function useNoteLike(onChanged: (change: LikeChange) => void) {
  useToldReaction(({ noteId, kind, isGiven }) => kind === 'like' && onChanged(toLikeChange(noteId, isGiven)))
  const like = useAction(
    async (noteId: Id, isMemberLike: boolean) => {
      const isSameMember = rememberCurrent('member')
      await showLoadingWhile({ title: '提交中~' }, () => (isMemberLike ? cancelLikeNote : likeNote)(noteId))
      if (!isSameMember()) return
      if (!isMemberLike)
        postBehaviorRecords({ objectId: noteId, behaviorType: ContentUserBehavior.Like }).catch(
          captureException,
        )
      tellReaction({ noteId, kind: 'like', isGiven: !isMemberLike })
    },
    captureException,
    { rowOf: (noteId) => noteId },
  )

  return (noteId: Id, isMemberLike: boolean) => {
    if (isMemberLogin()) void like.run(noteId, isMemberLike)
    else navigateToLoginByTenant()
  }
}
