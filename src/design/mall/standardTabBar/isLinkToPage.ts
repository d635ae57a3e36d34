import { shallowEqual } from 'react-redux'

import { searchStringify, searchWebParse } from '@/common/pure/queries'
import type { LinkParams } from '@/links/dispatcher'
import { getRouterParams, getRoutePaths } from '@/links/targets'
import { isTabPage } from '@/platform/navigation/appRouter'
import type { Params } from '@/platform/navigation/url'

/** As the router gives it to a page. */
const normalise = (query: object) => searchWebParse(searchStringify(query))

/** Whether a link leads to the page. Of a tab page there is only one, whatever it was opened with. */
export function isLinkToPage(
  { target, ...link }: LinkParams,
  { path, params }: { path: string; params: Params },
) {
  if (path !== getRoutePaths()[target]) return false
  const query = getRouterParams(target, { ...link, isRetainPage: undefined })
  const own = { ...params, sensorsdataparams: undefined }
  return isTabPage(path) || shallowEqual(normalise(query), normalise(own))
}
