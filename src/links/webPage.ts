import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl, splitUrl } from '@/platform/navigation/url'

/** Shows a web address within the app. */
export const webPage = '/subpackages/url-link-page/index'

/** What the web page is opened with by ourselves. Only then it shows hosts that `tenant.json` does not name. */
export interface OwnWebLink {
  isOurs: true
}

const record: OwnWebLink = { isOurs: true }

/**
 * A page that the operator has configured. Where it is the web page, it may show any host.
 *
 *     appRouter.navigateTo(configuredPage(url))
 */
export const configuredPage = (url: string) =>
  `/${splitUrl(url).route}` === webPage ? { url, record } : { url }

/** Opens an address that the back end gave: a contract, a map, an invoice. */
export const openWebPage = (url: string) => appRouter.navigateTo({ url: pageUrl(webPage, { url }), record })
