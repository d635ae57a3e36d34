import { PageType } from '@/common/enums/page'
import { isConnected } from '@/platform/device/network'
import { preloadPictures } from '@/platform/media/pictures'
import { getCurrentPages } from '@/platform/navigation/router'
import { askQuietly, type Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { getFrontPageByType } from '@/services/mall/page'
import { getCurrentSubsite } from '@/store/selectors'

/** Up to the quote that ends the text in which the address stands. */
const pictureAddress = /https?:[\w\s/.-]+\.(?:jpe?g|gif|png)/g

/** Fetches a designed page, and its pictures into the cache. Without an answer the page loads when it opens. */
async function preload(page: Parameters<typeof getFrontPageByType>[0]) {
  try {
    const { data: content } = await askQuietly(() => getFrontPageByType(page))
    const addresses = JSON.stringify(content).match(pictureAddress) ?? []
    preloadPictures(addresses).catch(captureException)
    return { content, images: addresses.map((uri) => ({ uri, priority: 'high' })) }
  } catch {
    return { content: {}, images: [] }
  }
}

export const Preloader = {
  home: (subsiteId: Id) => preload({ type: PageType.Home, relationSubsite: true, subsiteId }),
  platformPage: (subsiteId: Id) => preload({ type: PageType.Platform, subsiteId }),
}

/** Of the two pages that the operator designs, the member often opens the other one next. */
export function preloadOtherTab() {
  const subsite = getCurrentSubsite()
  if (!subsite || !isConnected()) return
  const isPlatform = getCurrentPages()[0]?.path === '/pages/platform/index'
  void (isPlatform ? Preloader.home(subsite.id) : Preloader.platformPage(subsite.id))
}
