import { captureException } from '@/services/errorReporter'
import { emptyMemberSlices } from '@/store/memberSlices'
import { $Storage, memberKeys } from '@/store/storage'
import { type Deferred, SLICES_SAVE } from '@/store/store'

import { clearUnreads } from '../messages/messages'
import { clearMemberCard } from './memberCard'

/** Leaves nothing of the member in the store. */
export const clearMemberData = (): Deferred => (dispatch, getState) => {
  dispatch({ type: SLICES_SAVE, payload: emptyMemberSlices(getState()) })
  // These reach beyond the store: to who listens for the card, and to the app's icon.
  dispatch(clearMemberCard())
  dispatch(clearUnreads())
}

export function clearMemberStorage() {
  for (const key of Object.values(memberKeys)) $Storage.remove(key).catch(captureException)
}

/** What the storage holds of the member, but for what each login brings. Gives what puts it back. */
export function rememberMemberStorage() {
  const { Member, OpenId } = memberKeys
  const keys = Object.values(memberKeys).filter((key) => key !== Member && key !== OpenId)
  const values = keys.map((key) => $Storage.get(key))
  return () =>
    keys.forEach((key, index) =>
      values[index]!.then((value) => $Storage.set(key, value)).catch(captureException),
    )
}
