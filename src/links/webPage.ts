import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl, splitUrl } from '@/platform/navigation/url'
import { getSearchUrlByTenant } from '@/store/tenant'

/** Shows a web address within the app. */
export const webPage = '/subpackages/url-link-page/index'

/** What a page is opened with by ourselves. Only then it trusts the links in its address. */
export interface OwnLink {
  isOurs: true
}

const record: OwnLink = { isOurs: true }

/** The search page's address holds the links of its hot words. */
const pagesWithLinks = [webPage, getSearchUrlByTenant()]

/**
 * A page that the operator has configured. The links in its address may lead to any host.
 *
 *     appRouter.navigateTo(configuredPage(url))
 */
export const configuredPage = (url: string) =>
  pagesWithLinks.includes(`/${splitUrl(url).route}`) ? { url, record } : { url }

/** Opens an address that the back end gave: a contract, a map, an invoice. */
export const openWebPage = (url: string) => appRouter.navigateTo({ url: pageUrl(webPage, { url }), record })
