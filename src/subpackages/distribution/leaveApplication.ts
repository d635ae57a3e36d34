import { getHomeRoute } from '@/platform/navigation/pageTable'
import { getCurrentPages, navigateBack, switchTab } from '@/platform/navigation/router'

/**
 * Closes the pages of an application and the distribution home below them, `pages` in all. Where nothing lies below
 * these, it leads to the home tab.
 */
export const leaveApplication = (pages: number) =>
  getCurrentPages().length > pages ? navigateBack({ delta: pages }) : switchTab({ url: `/${getHomeRoute()}` })
