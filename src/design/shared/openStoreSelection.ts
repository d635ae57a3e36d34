import { getCurrentSubsite } from '@/app/store/selectors'
import { appRouter } from '@/platform/appRouter'

/** Lets the member choose another mall. False where there is none to begin with. */
export function openStoreSelection() {
  const id = getCurrentSubsite()?.id
  if (id) appRouter.navigateTo({ url: `/subpackages/store-selection/index?subSiteId=${id}` })
  return !!id
}
