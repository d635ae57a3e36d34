import { useState } from 'react'

import { ContentUserBehavior } from '@/common/enums/content'
import { asyncGate } from '@/common/pure/asyncGate'
import type { PagedRows } from '@/components/hooks/usePagedList'
import { tellReaction, useToldReaction } from '@/features/content/noteReaction'
import { doubtPages } from '@/platform/navigation/pageLife'
import type { Id } from '@/services/client'
import { cancelLikeNote, likeNote, postBehaviorRecords } from '@/services/content/note'
import type { TopicNote } from '@/services/content/topic'
import { captureException } from '@/services/errorReporter'
import { isAnswerLost } from '@/services/request/errorMessages'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { isMemberLogin } from '@/session/login/loginStatus'
import { rememberCurrent } from '@/session/rememberCurrent'

/** A heart that the member has set ahead of the server. */
interface Heart {
  wanted: boolean
  stored: boolean
}

const withLike = (memberLike: boolean) => (note: TopicNote) =>
  !!note.memberLike === memberLike
    ? note
    : { ...note, memberLike, likeCount: Math.max(0, (Number(note.likeCount) || 0) + (memberLike ? 1 : -1)) }

/** A like shows at once. The server ends as the member's last tap left the heart; if it refuses, the heart goes back. */
export function useInstantLike(
  changeRow: PagedRows<TopicNote>['changeRow'],
  onStored: (note: TopicNote, isLiked: boolean) => void,
) {
  const [hearts] = useState(() => new Map<string, Heart>())
  const show = (id: Id, isLiked: boolean) =>
    changeRow((note) => String(note.id) === String(id), withLike(isLiked))

  useToldReaction(({ noteId, kind, isGiven }) => {
    // The heart of a note that is still being sent shows the latest tap.
    if (kind === 'like' && !hearts.has(String(noteId))) show(noteId, isGiven)
  })

  async function send(note: TopicNote, heart: Heart) {
    const { wanted } = heart
    try {
      await (wanted ? likeNote : cancelLikeNote)(note.id)
    } catch (error) {
      captureException(error)
      // The server may have it all the same.
      if (isAnswerLost(error)) doubtPages()
      heart.wanted = heart.stored
      return show(note.id, heart.stored)
    }
    heart.stored = wanted
    onStored(note, wanted)
    if (wanted)
      postBehaviorRecords({ objectId: note.id, behaviorType: ContentUserBehavior.Like }).catch(
        captureException,
      )
  }

  return (note: TopicNote) => {
    if (!isMemberLogin()) return navigateToLoginByTenant()
    const isSameMember = rememberCurrent('member')
    const key = String(note.id)
    const heart = hearts.get(key) ?? { wanted: !!note.memberLike, stored: !!note.memberLike }
    hearts.set(key, heart)
    heart.wanted = !heart.wanted
    show(note.id, heart.wanted)
    void asyncGate.asyncLast(async () => {
      if (isSameMember() && heart.wanted !== heart.stored) await send(note, heart)
      if (!isSameMember() || heart.wanted === heart.stored) hearts.delete(key)
      // This page hears it too: the list may have been read anew before the like was there.
      if (isSameMember()) tellReaction({ noteId: note.id, kind: 'like', isGiven: heart.stored })
    }, `content-note-item-${note.id}`)
  }
}
