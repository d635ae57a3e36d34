import { Events } from '@/app/store/events'
import { type MemberCard, MEMBER_CARD_SAVE } from '@/app/store/slices/memberCard'
import type { Deferred } from '@/app/store/store'
import { eventCenter } from '@/platform/events'
import { getMembershipCardsBySubSiteId } from '@/services/memberCardLevel'

import { rememberCurrent } from './rememberCurrent'

export const updateMemberCard =
  (card: MemberCard | undefined): Deferred =>
  (dispatch) => {
    dispatch({ type: MEMBER_CARD_SAVE, payload: card })
    setTimeout(() => eventCenter.trigger(Events.MemberCardChange))
  }

export const clearMemberCard = () => updateMemberCard(undefined)

/** Loads the member's card in the current mall. */
export const initMemberCard = (): Deferred<Promise<void>> => async (dispatch, getState) => {
  const { member, subsite } = getState()
  if (!member.entity || !subsite.entity) {
    dispatch(clearMemberCard())
    return
  }
  const isCurrent = rememberCurrent('member', 'subsite')
  const { data } = await getMembershipCardsBySubSiteId({ subsiteId: subsite.entity.id })
  if (isCurrent()) dispatch(updateMemberCard(data[0]))
}
