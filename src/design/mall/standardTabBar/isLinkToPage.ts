import { shallowEqual } from 'react-redux'

import { searchWebParse } from '@/common/pure/queries'
import type { LinkParams } from '@/links/dispatcher'
import { getRouterParams, getRoutePaths } from '@/links/targets'
import { isTabPage } from '@/platform/navigation/appRouter'
import { decodeQuery, encodeQuery, type Params } from '@/platform/navigation/url'

/** Every value as text, and encoded in one way. */
const normalise = (query: object) => searchWebParse(encodeQuery(query))

/** Whether a link leads to the page. Of a tab page there is only one, whatever it was opened with. */
export function isLinkToPage(
  { target, ...link }: LinkParams,
  { path, params }: { path: string; params: Params },
) {
  if (path !== getRoutePaths()[target]) return false
  const query = getRouterParams(target, { ...link, isRetainPage: undefined })
  const own = { ...decodeQuery(params), sensorsdataparams: undefined }
  return isTabPage(path) || shallowEqual(normalise(query), normalise(own))
}
