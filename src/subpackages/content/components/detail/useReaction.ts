import { ContentUserBehavior } from '@/common/enums/content'
import { useAction } from '@/components/hooks/useAction'
import { type NoteReaction, tellReaction, useToldReaction } from '@/features/content/noteReaction'
import { showLoadingWhile } from '@/platform/overlays/loading'
import {
  cancelCollectNote,
  cancelLikeNote,
  collectNote,
  likeNote,
  type NoteDetail,
} from '@/services/content/note'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { rememberCurrent } from '@/session/rememberCurrent'
import { NoteViewDetailClickType } from '@/session/tracking/analyticsVocabulary'

import { recordBehavior, type TrackClick } from './trackNote'

const reactions = {
  like: {
    field: 'memberLike',
    behavior: ContentUserBehavior.Like,
    give: [likeNote, NoteViewDetailClickType.Like],
    takeBack: [cancelLikeNote, NoteViewDetailClickType.CancelLike],
  },
  collect: {
    field: 'memberCollect',
    behavior: ContentUserBehavior.Collect,
    give: [collectNote, NoteViewDetailClickType.Collect],
    takeBack: [cancelCollectNote, NoteViewDetailClickType.CancelCollect],
  },
} as const

export type Reaction = NoteReaction['kind']

/** Gives a like or a collect, or takes back the current one. The note changes once the back end has agreed. */
export function useReaction(
  kind: Reaction,
  noteId: string,
  track: TrackClick,
  onReacted: (change: Partial<NoteDetail>) => void,
) {
  const { field, behavior, give, takeBack } = reactions[kind]
  useToldReaction((told) => {
    if (told.kind === kind && String(told.noteId) === noteId) onReacted({ [field]: told.isGiven })
  })
  return useAction(async (current: boolean) => {
    if (!checkLoginByTenant()) return
    const isSameMember = rememberCurrent('member')
    const [send, clickType] = current ? takeBack : give
    await showLoadingWhile({ title: '提交中' }, () => send(noteId))
    if (!isSameMember()) return
    if (!current) recordBehavior(noteId, behavior)
    track(clickType)
    tellReaction({ noteId, kind, isGiven: !current })
  }).run
}
