import { defineSlice, saves } from '../slice'

/** The member's card in the current mall. */
export interface MemberCard {
  cardNo?: string
  cardLevelId?: number
  cardLevelName?: string
  cardCoverUrl?: string
  /** The picture of the level. */
  iconUrl?: string
  /** Until when the card is good, as it is shown. */
  expiredTime?: string
}

interface State {
  entity?: MemberCard
}

const initial: State = {}

export const MEMBER_CARD_SAVE = 'member-card/save'

export const memberCard = defineSlice(initial, { [MEMBER_CARD_SAVE]: saves('entity') })
