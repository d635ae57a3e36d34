import { useLoginReturn } from '@/page-shell/useLoginReturn'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { checkLogin } from '@/store/selectors'
import { LOGIN_HOOK_SAVE, type LoginHook, type LoginHookType } from '@/store/slices/loginHook'
import { type Deferred, dispatch, getState } from '@/store/store'

export const saveLoginHook =
  (hooks: LoginHook[]): Deferred =>
  (send) => {
    send({ type: LOGIN_HOOK_SAVE, payload: hooks })
  }

export const pushLoginHook = (hooks: LoginHook[], hook: LoginHook) => saveLoginHook([...hooks, hook])

export const removePageLoginHook = (hooks: LoginHook[], pageKey: string) =>
  saveLoginHook(hooks.filter((hook) => hook.pageKey !== pageKey))

export const removeTypeLoginHook = (hooks: LoginHook[], type: LoginHookType) =>
  saveLoginHook(hooks.filter((hook) => hook.type !== type))

/**
 * Lets a page take up after a login what a visitor had asked for. `onReturn` hears of every return from a login, with
 * the last thing that was asked for, if any. What it gives is the page's login check.
 *
 *     const checkMember = useLoginHooks('invite', (type) => type === LoginHookType.InviteSharePoster && makePoster())
 *     if (checkMember(LoginHookType.InviteSharePoster)) makePoster()
 */
export function useLoginHooks(pageKey: string, onReturn: (type?: LoginHookType) => unknown) {
  useLoginReturn(() => {
    const hooks = getState().loginHook.entity
    const last = hooks.filter((hook) => hook.pageKey === pageKey).at(-1)
    if (last) dispatch(removePageLoginHook(hooks, pageKey))
    onReturn(last?.type)
  })

  return (type?: LoginHookType) => {
    if (checkLogin()) return true
    if (type) dispatch(pushLoginHook(getState().loginHook.entity, { type, pageKey }))
    navigateToLoginByTenant()
    return false
  }
}
