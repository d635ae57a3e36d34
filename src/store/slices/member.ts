import { defineSlice, saves } from '../slice'

/** The logged-in member, as the login answered. `userSession` is a secret. */
export interface Member {
  id: number
  /** The login of this session has registered the member. */
  isNewMember?: boolean
  userSession: string
  openId?: string
  unionId?: string
  loginRecordId?: number
  mobile?: string
  loginName?: string
  nickName?: string
  pic?: string
  certification?: { idNumber?: string }
}

interface State {
  entity: Member | null
}

const initial: State = { entity: null }

export const MEMBER_SAVE = 'member/save'

export const member = defineSlice(initial, { [MEMBER_SAVE]: saves('entity') })
