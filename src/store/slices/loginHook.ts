import { defineSlice, saves } from '../slice'

export enum LoginHookType {
  InviteSharePoster = 'InviteSharePoster',
  LuckDrawGo = 'LuckDrawGo',
  LuckDrawReward = 'LuckDrawReward',
}

/** What a page had begun when it sent the member to log in, and takes up again afterwards. */
export interface LoginHook {
  type: LoginHookType
  pageKey: string
}

interface State {
  entity: LoginHook[]
}

const initial: State = { entity: [] }

export const LOGIN_HOOK_SAVE = 'loginHook/save'

export const loginHook = defineSlice(initial, { [LOGIN_HOOK_SAVE]: saves('entity') })
