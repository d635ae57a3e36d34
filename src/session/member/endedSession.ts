import { drawBeforeShow } from '@/platform/navigation/pageLife'
import { getDrawnPageKeys } from '@/platform/navigation/pageStack'
import { closeCoveredPages, getCurrentPages, onAppRoute } from '@/platform/navigation/router'
import { forgetLoginTarget } from '@/store/loginTarget'
import { getMemberSlices } from '@/store/memberSlices'
import { ENDED_SESSION_SAVE, type EndedSession } from '@/store/slices/endedSession'
import { dispatch, getState, SLICES_SAVE } from '@/store/store'

import { rememberMemberStorage } from './memberData'

const save = (payload: EndedSession | null) => dispatch({ type: ENDED_SESSION_SAVE, payload })

/**
 * When the back end has ended the session, the member logs in again and goes on where they were, with all that they
 * had typed. So the open pages keep the member, while the rest of the app has a visitor. If the member comes back
 * without a login, they are a visitor on those pages too.
 */
export function keepPagesOf(memberId: number, isFrozen: boolean) {
  const pageKeys = getDrawnPageKeys()
  const kept = { slices: getMemberSlices(getState()), restoreStorage: rememberMemberStorage() }
  const ended: EndedSession = { memberId, pageKeys, kept: isFrozen ? undefined : kept }
  save(ended)
  const stop = onAppRoute(() => {
    const top = getCurrentPages().at(-1)?.key ?? ''
    if (getState().endedSession.entity !== ended) stop()
    else if (pageKeys.includes(top)) {
      drawBeforeShow(top)
      save({ memberId, pageKeys })
    }
  })
}

/** The same member takes up the ended session. Anybody else never sees its pages. */
export function leaveEndedSessionTo(memberId: number) {
  const { entity: ended } = getState().endedSession
  if (!ended) return
  if (ended.memberId !== memberId) {
    closeCoveredPages(ended.pageKeys)
    // A notification that was opened since was for the member before.
    if (ended.kept) forgetLoginTarget()
  } else if (ended.kept) {
    dispatch({ type: SLICES_SAVE, payload: ended.kept.slices })
    ended.kept.restoreStorage()
  }
  save(null)
}
