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

/** Only these leave the app or come into a web view. */
export const isWebAddress = (address: string) => /^https?:\/\/[^\s/]/i.test(address)
