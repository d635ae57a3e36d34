import { useEffect } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { useNetworkReturn } from '@/platform/device/useNetworkReturn'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import { useLatest } from '@/platform/useLatest'
import type { NoteDetail } from '@/services/content/note'
import { captureException } from '@/services/errorReporter'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { NoteViewDetailClickType } from '@/session/tracking/analyticsVocabulary'

import { toggleFollow } from '../toggleFollow'
import { isFollowing, isSameMember } from './noteRules'
import type { TrackClick } from './trackNote'
import type { NotePage } from './useNotePage'

/** How the viewer stands to the author of a note, and the button that changes it. */
export function useAuthorFollow(
  note: NoteDetail | undefined,
  { viewerId, follows }: NotePage,
  track: TrackClick,
) {
  const authorId = note?.memberInfo?.memberId ?? ''
  const isOwnContent = isSameMember(viewerId, authorId)
  const record = follows.of(authorId)

  const isWanted = useIsPageShown() && viewerId !== undefined && authorId !== '' && !isOwnContent
  const loadOnce = useLatest(follows.loadOnce)
  useEffect(() => {
    if (isWanted) void loadOnce(authorId)
  }, [isWanted, authorId, viewerId, loadOnce])
  useNetworkReturn(() => loadOnce(authorId), isWanted)

  const follow = useAction(async () => {
    if (!note || !checkLoginByTenant()) return
    if (record === undefined) return loadOnce(authorId)
    const changed = await toggleFollow(record, { followMemberId: authorId, noteId: note.id })
    if (!changed) return
    follows.store(authorId, changed)
    track(
      isFollowing(record) ? NoteViewDetailClickType.CancelFollowAuthor : NoteViewDetailClickType.FollowAuthor,
    )
  }, captureException)

  return {
    isOwnContent,
    isFollowed: isFollowing(record),
    onChangeFollowState: () => void follow.run(),
  }
}
