import { searchStringify } from '@/common/pure/queries'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { appRouter } from '@/platform/navigation/appRouter'

/** In place of a page that needs a code by SMS first: leads to where it is asked for. */
export function CheckFirst({ query }: { query: object }) {
  const url = `/subpackages/my-profile/pages/sms-verification/index?${searchStringify(query)}`
  // Whoever has to log in again comes back to this page: only then can another take its place.
  usePageHandlers({ componentDidShow: () => appRouter.redirectTo({ url }) })
  return null
}
