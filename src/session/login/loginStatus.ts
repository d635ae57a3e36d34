import { eventCenter } from '@/platform/events'
import { captureException } from '@/services/errorReporter'

import { navigateToLoginByTenant } from './loginPage'

type Action = () => unknown

let memberLoginStatus = false
let memberInited = false
/** The one action that waits for a login, and what to do when the member comes back without one. */
let callback: Action | undefined
let loginFailCallback: Action | undefined
const loginCallbacks = new Set<Action>()
const memberInitCallbacks = new Set<Action>()

/** One action that throws stops neither the others nor the login. */
function run(action: Action | undefined) {
  try {
    action?.()
  } catch (error) {
    captureException(error)
  }
}

export const isMemberLogin = () => memberLoginStatus

/** Until the stored member has been looked for, nobody can say whether somebody is logged in. */
export const isMemberInited = () => memberInited

export function clearLoginCallback() {
  callback = undefined
  loginFailCallback = undefined
}

function runPending() {
  const action = callback
  clearLoginCallback()
  run(action)
}

export function changeLoginStatus(loggedIn: boolean) {
  const first = !memberInited
  memberLoginStatus = loggedIn
  memberInited = true
  if (first) {
    memberInitCallbacks.forEach(run)
    memberInitCallbacks.clear()
  }
  if (loggedIn) {
    runPending()
    loginCallbacks.forEach(run)
  } else if (first && callback) navigateToLoginByTenant()
}

export function doneAfterMemberInit(action: Action) {
  if (memberInited) run(action)
  else memberInitCallbacks.add(action)
}

/** Runs the action now and at every login to come. */
export function addLoginCallback(action: Action) {
  loginCallbacks.add(action)
  if (memberLoginStatus) run(action)
}

export const deleteLoginCallback = (action: Action) => void loginCallbacks.delete(action)

/** When the page shows again, the member is back from the login page, logged in or not. */
function awaitReturn(page: { onShow: string }, failAction: Action) {
  loginFailCallback = failAction
  eventCenter.once(page.onShow, () =>
    setTimeout(() => {
      if (loginFailCallback !== failAction) return
      clearLoginCallback()
      if (!memberLoginStatus) run(failAction)
    }),
  )
}

/**
 * Runs the action with a logged-in member: now, or after the login that it sends the visitor to. A later call takes
 * the place of one that still waits. The fail action is for a visitor who comes back to the page without a login.
 */
export function doneAfterLogin(action: Action, failAction?: Action, page?: { router?: { onShow: string } }) {
  if (memberLoginStatus) {
    run(action)
    return
  }
  clearLoginCallback()
  callback = action
  const router = page?.router
  // The show event of the visit that is just beginning must not count as a return.
  if (failAction && router) setTimeout(() => callback === action && awaitReturn(router, failAction))
  if (memberInited) navigateToLoginByTenant()
}
