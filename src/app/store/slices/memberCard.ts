import { createSlice, saves } from '../slice'

/** The member's card in the current mall. */
export interface MemberCard {
  cardNo?: string
  cardLevelId?: number
  cardLevelName?: string
}

interface State {
  entity?: MemberCard
}

const initial: State = {}

export const MEMBER_CARD_SAVE = 'member-card/save'

export const memberCard = createSlice(initial, { [MEMBER_CARD_SAVE]: saves('entity') })
