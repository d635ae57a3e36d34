import { createUnique } from '@/common/pure/unique'
import { eventCenter } from '@/platform/events'
import { client } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { Events } from '@/store/events'
import { type Member, MEMBER_SAVE } from '@/store/slices/member'
import { $Storage, StorageKey } from '@/store/storage'
import type { Deferred } from '@/store/store'

import { changeLoginStatus } from '../login/loginStatus'
import { getMessageUnreads } from '../messages/messages'
import { keepPagesOf, leaveEndedSessionTo } from './endedSession'
import { clearMemberData, clearMemberStorage } from './memberData'

/** Records who is logged in, after a login and after each change of the member's record. */
export const saveMember =
  (member: Member): Deferred =>
  (dispatch) => {
    leaveEndedSessionTo(member.id)
    dispatch({ type: MEMBER_SAVE, payload: member })
    $Storage.set(StorageKey.Member, member).catch(captureException)
    if (member.openId) $Storage.set(StorageKey.OpenId, member.openId).catch(captureException)
    eventCenter.trigger(Events.MemberLogin)
    changeLoginStatus(true)
  }

/** Takes up the session of the last start, unless somebody has logged in meanwhile. */
export const initMember = (): Deferred<Promise<void>> => async (dispatch, getState) => {
  const stored = await $Storage.get<Member | undefined>(StorageKey.Member)
  if (getState().member.entity) return
  if (stored) dispatch(saveMember(stored))
  else changeLoginStatus(false)
}

/** Ends the session, and leaves nothing of the member to the next one. */
export const logoutMember = (): Deferred => (dispatch) => {
  dispatch(clearMemberData())
  // Those of the next member come with their login.
  dispatch(getMessageUnreads())
  clearMemberStorage()
  client.defaults.headers.common.unique = createUnique()
  eventCenter.trigger(Events.MemberLogout)
  changeLoginStatus(false)
}

/** The back end has ended the session, wherever the member was. */
export const expireMember =
  (isFrozen = false): Deferred =>
  (dispatch, getState) => {
    const { entity: member } = getState().member
    if (member) keepPagesOf(member.id, isFrozen)
    dispatch(logoutMember())
  }
