import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { getCurrentSubsite } from '@/store/selectors'

/** Lets the member choose another mall. False where there is none to begin with. */
export function openStoreSelection() {
  const id = getCurrentSubsite()?.id
  if (id) appRouter.navigateTo({ url: pageUrl('/subpackages/store-selection/index', { subSiteId: id }) })
  return !!id
}
