import { appRouter } from '@/platform/navigation/appRouter'
import { getCurrentPages } from '@/platform/navigation/pageStack'
import { pageUrl } from '@/platform/navigation/url'
import { forgetLoginTarget } from '@/store/loginTarget'
import { checkLogin } from '@/store/selectors'
import { getState } from '@/store/store'
import { getLoginPathByTenant, getMyProfileByTenant } from '@/store/tenant'

/** Buttons use it as their tap handler, so that a tap event may come in place of the options. */
export function navigateToLoginByTenant(options?: { from?: unknown } | null) {
  const from = typeof options?.from === 'string' ? options.from : undefined
  if (options?.from !== 'checkLoginMiddleware') forgetLoginTarget()
  // A page for members that loads late finds that its ended session has led there already.
  if (getCurrentPages().at(-1)?.path === getLoginPathByTenant()) return
  appRouter.navigateTo({ url: pageUrl(getLoginPathByTenant(), { from }) })
}

export const navigateToMyProfileByTenant = () => appRouter.navigateTo({ url: getMyProfileByTenant() })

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
  appRouter.navigateTo({
    url: pageUrl('/subpackages/cross-border/pages/create-member-card/index', { toast: 'tip' }),
  })
  return false
}
