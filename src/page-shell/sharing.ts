import { searchStringify } from '@/common/pure/queries'
import { getCurrentPages, type PageInstance } from '@/platform/navigation/router'
import { type Params, splitUrl } from '@/platform/navigation/url'
import { track } from '@/session/tracking/tracker'
import { EC_SHARE_APP_MESSAGE, EC_SHARE_TIMELINE } from '@/session/tracking/trackerEvents'
import { shareWeapp } from '@/session/wechatBridge'
import { getState } from '@/store/store'

import type { PageBridge, ShareRequest } from './pageHandlers'

/** What a shared page carries unless it says otherwise: the current mall, who shares it, and the mall group's name. */
export function getShareDefaultConfig(params: Params = {}) {
  const { subsite, member, tenant } = getState()
  const defaultSubsiteId = String(subsite.entity?.id ?? '')
  const defaultUserId = String(member.entity?.id ?? '')
  const defaultSearch = searchStringify({
    ...params,
    subsiteId: params.subsiteId || defaultSubsiteId,
    userId: params.userId || defaultUserId,
  })
  return { defaultSubsiteId, defaultUserId, defaultTitle: tenant.entity?.name ?? '', defaultSearch }
}

/** A page's query, with the mall and the member where it doesn't name them. */
const completeQuery = (url: string) => getShareDefaultConfig(splitUrl(url).params).defaultSearch

const openPages = new Map<string, PageBridge>()

/** The page can be shared for as long as it is open. */
export function offerSharing({ key }: PageInstance, bridge: PageBridge) {
  openPages.set(key, bridge)
  return () => void openPages.delete(key)
}

function sharedPage(handler: 'onShareAppMessage' | 'onShareTimeline') {
  const page = getCurrentPages().at(-1)
  const bridge = openPages.get(page?.key ?? '')
  return page && bridge?.isEnabled(handler) ? { page, bridge } : undefined
}

/** The page on top as a message to a chat. Nothing if the page is not to be shared. */
export function getShareAppMessage(request: ShareRequest = {}) {
  const shared = sharedPage('onShareAppMessage')
  if (!shared) return undefined
  const { page, bridge } = shared
  const { defaultTitle, defaultSearch } = getShareDefaultConfig(page.params)
  const own = bridge.call('onShareAppMessage', request)
  const result = own?.path
    ? {
        ...own,
        path: `${own.path.replace(/\?.*/s, '')}?${completeQuery(own.path)}`,
        title: own.title || defaultTitle,
      }
    : { path: `${page.path}?${defaultSearch}`, title: defaultTitle }
  const data = { inObject: request, retObjet: result }
  track({ name: EC_SHARE_APP_MESSAGE, trigger: 'onShareAppMessage', data })
  return result
}

/** Sends the page on top to a chat, and gives whether it went out. */
export async function sharePage() {
  const message = getShareAppMessage({ from: 'menu' })
  if (!message) return false
  const { imageUrl, ...card } = message
  return shareWeapp({ ...card, thumbImageUrl: imageUrl })
}

/** The page on top as an entry of the member's moments, which take a query alone. */
export function getShareTimeline(request: ShareRequest = {}) {
  const shared = sharedPage('onShareTimeline')
  if (!shared) return undefined
  const { page, bridge } = shared
  const { defaultTitle, defaultSearch } = getShareDefaultConfig(page.params)
  const own = bridge.call('onShareTimeline', request)
  const result = own?.query
    ? { ...own, query: completeQuery(`?${own.query}`), title: own.title || defaultTitle }
    : { query: defaultSearch, title: defaultTitle }
  track({ name: EC_SHARE_TIMELINE, trigger: 'onShareTimeline', data: { retObject: result } })
  return result
}
