import { usePageHandlers } from '@/page-shell/pageHandlers'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'

/** In place of a page that needs a code by SMS first: leads to where it is asked for. */
export function CheckFirst({ query }: { query: Partial<Record<string, string>> }) {
  const url = pageUrl('/subpackages/my-profile/pages/sms-verification/index', query)
  // Whoever has to log in again comes back to this page: only then can another take its place.
  usePageHandlers({ componentDidShow: () => appRouter.redirectTo({ url }) })
  return null
}
