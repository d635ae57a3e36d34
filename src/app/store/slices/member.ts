import { createSlice, saves } from '../slice'

/** The logged-in member, as the login answered. `userSession` is a secret. */
export interface Member {
  id: number
  userSession: string
  openId?: string
  unionId?: string
  loginRecordId?: number
  mobile?: string
  loginName?: string
}

export const MEMBER_SAVE = 'member/save'

export const member = createSlice<{ entity: Member | null }>(
  { entity: null },
  { [MEMBER_SAVE]: saves('entity') },
)
