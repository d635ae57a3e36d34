import type { PageQueries, PageRoute } from './pageQueries'

export type Params = Record<string, string>

/** Splits a page address. Values stay exactly as the caller wrote them: the page decodes them, once. */
export function splitUrl(url: string): { route: string; params: Params } {
  const mark = url.indexOf('?')
  const path = mark < 0 ? url : url.slice(0, mark)
  const params: Params = {}
  for (const pair of mark < 0 ? [] : url.slice(mark + 1).split('&')) {
    if (!pair) continue
    const equals = pair.indexOf('=')
    if (equals < 0) params[pair] = ''
    else params[pair.slice(0, equals)] = pair.slice(equals + 1)
  }
  return { route: path.replace(/^\/+/, ''), params }
}

export function joinUrl(route: string, params: Params) {
  const query = Object.entries(params).map(([name, value]) => `${name}=${value}`)
  return `/${route}${query.length ? `?${query.join('&')}` : ''}`
}

type QueryValue = string | number | boolean | null | undefined | readonly (string | number)[]

/** Half an emoji, as left by cutting a text short, cannot be encoded. */
const encode = (text: string) =>
  encodeURIComponent(
    text.replace(/[\uD800-\uDBFF][\uDC00-\uDFFF]|[\uD800-\uDFFF]/g, (found) => (found[1] ? found : '\uFFFD')),
  )

const encodeValues = (values: object): Params =>
  Object.fromEntries(
    Object.entries(values).flatMap(([name, value]) =>
      // A faked notification chooses the names too: one with an "&" would bring another value along.
      value == null ? [] : [[encode(name), encode(String(value))]],
    ),
  )

type Declared<Values> = {} extends Values ? [values?: Values] : [values: Values]

/**
 * A page's address. Every value is encoded here, once, so give them as they are; absent ones are left out, and a
 * list is joined by commas. The page reads them with `usePageQuery`.
 *
 *     appRouter.navigateTo({ url: pageUrl('/subpackages/search-result/index', { keyword: 'H&M 100%', subsiteId }) })
 */
export function pageUrl<Route extends string>(
  route: Route,
  ...[values]: Route extends PageRoute ? Declared<PageQueries[Route]> : [values?: Record<string, QueryValue>]
) {
  const address = splitUrl(route)
  return joinUrl(address.route, { ...address.params, ...encodeValues(values ?? {}) })
}

/** The query alone, without its "?", for the address of a web page or a mini program. */
export const encodeQuery = (values: object) =>
  Object.entries(encodeValues(values))
    .map(([name, value]) => `${name}=${value}`)
    .join('&')

/** Text that was never encoded, such as "100%", stays as it is. */
export function decodeOnce(text: string) {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/** What `usePageQuery` gives, for code outside of components. */
export const decodeQuery = (params: Params): Params =>
  Object.fromEntries(Object.entries(params).map(([name, value]) => [name, decodeOnce(value)]))

/** Only these leave the app or come into a web view. */
export const isWebAddress = (address: string) => /^https?:\/\/[^\s/]/i.test(address)
