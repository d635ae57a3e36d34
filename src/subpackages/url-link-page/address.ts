import { searchStringify } from '@/common/pure/queries'
import { decodeOnce, isWebAddress, type Params } from '@/platform/navigation/url'

/** The web address that the page was opened with. Some links don't encode it: then the rest of the query is its own. */
export function readAddress({ url = '', ...rest }: Params) {
  if (!url.includes('://')) return decodeOnce(url).trim()
  const ownQuery = searchStringify(rest)
  return (ownQuery ? `${url}&${ownQuery}` : url).trim()
}

/** The site that browsers open for an address, if it is one of the web. */
export function parseSite(address: string) {
  try {
    return isWebAddress(address) ? new URL(address) : undefined
  } catch {
    return undefined
  }
}
