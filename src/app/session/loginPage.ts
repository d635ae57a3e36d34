import { checkLogin } from '@/app/store/selectors'
import { getState } from '@/app/store/store'
import { getLoginPathByTenant, getMyProfileByTenant } from '@/app/store/tenant'
import { navigateTo } from '@/platform/router'
import { captureException } from '@/services/errorReporter'

const open = (url: string) => void navigateTo({ url }).catch(captureException)

/** Buttons use it as their tap handler, so that a tap event may come in place of the options. */
export function navigateToLoginByTenant(options?: { from?: unknown } | null) {
  const from = typeof options?.from === 'string' ? `?from=${options.from}` : ''
  open(getLoginPathByTenant() + from)
}

export const navigateToMyProfileByTenant = () => open(getMyProfileByTenant())

/** Sends a visitor to log in. Callers stop when it answers false. */
export function checkLoginByTenant() {
  if (checkLogin()) return true
  navigateToLoginByTenant()
  return false
}

/** What is sold across the border needs a member whose identity is known. */
export function checkUniqueCard() {
  if (!checkLoginByTenant()) return false
  if (getState().member.entity?.certification?.idNumber) return true
  open('/subpackages/cross-border/pages/create-member-card/index?toast=tip')
  return false
}
