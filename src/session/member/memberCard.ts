import { sleep } from '@/common/pure/promises'
import { eventCenter } from '@/platform/events'
import { askQuietly } from '@/services/client'
import { getMembershipCardsBySubSiteId } from '@/services/member/memberCardLevel'
import { Events } from '@/store/events'
import { checkLogin, getCurrentSubsite } from '@/store/selectors'
import { type MemberCard, MEMBER_CARD_SAVE } from '@/store/slices/memberCard'
import { type Deferred, dispatch, getState } from '@/store/store'

import { memoizeForCurrent, rememberCurrent } from '../rememberCurrent'

export const updateMemberCard =
  (card: MemberCard | undefined): Deferred =>
  (dispatch) => {
    dispatch({ type: MEMBER_CARD_SAVE, payload: card })
    setTimeout(() => eventCenter.trigger(Events.MemberCardChange))
  }

export const clearMemberCard = () => updateMemberCard(undefined)

const loadMemberCard = memoizeForCurrent(async () => {
  const subsite = getCurrentSubsite()
  if (!checkLogin() || !subsite) {
    dispatch(clearMemberCard())
    return
  }
  const isCurrent = rememberCurrent('member', 'subsite')
  const { data } = await askQuietly(() => getMembershipCardsBySubSiteId({ subsiteId: subsite.id }))
  if (isCurrent()) dispatch(updateMemberCard(data[0]))
})

/** Loads the member's card in the current mall. */
export const initMemberCard = (): Deferred<Promise<void>> => () => loadMemberCard()

/** Makes sure that the member's card in the current mall is there, for whoever shows it. */
export async function checkMemberCardExist() {
  if (!checkLogin() || !getCurrentSubsite() || getState().memberCard.entity) return
  await loadMemberCard()
  // Those who listen for the card have heard of it then.
  await sleep()
}
