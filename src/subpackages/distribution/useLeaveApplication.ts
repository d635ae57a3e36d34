import { usePageInstance } from '@/platform/navigation/PageHost'
import { isPageShown } from '@/platform/navigation/pageLife'
import { getHomeRoute } from '@/platform/navigation/pageTable'
import { getCurrentPages, navigateBack, switchTab } from '@/platform/navigation/router'

/**
 * Closes the pages of an application and the distribution home below them, `pages` in all. Where nothing lies below
 * these, it leads to the home tab. A member who has left meanwhile stays where they are.
 */
export function useLeaveApplication(pages: number) {
  const { key } = usePageInstance()
  return async () => {
    if (!isPageShown(key)) return
    if (getCurrentPages().length > pages) await navigateBack({ delta: pages })
    else await switchTab({ url: `/${getHomeRoute()}` })
  }
}
